/*
 * Carries the counters of a simulation by value, so a copy keeps its numbers.
 */
namespace Billiard.Physics.Results;

public struct SimulationStats
{
    public int steps;
    public int subSteps;
    public int collisions;
    public int broadContacs;
    public int narrowContacts;
    public int dirtyBalls;
    public int activeBalls;
}
