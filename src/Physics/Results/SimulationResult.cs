namespace Billiard.Physics.Results;

// The lists belong to the physics: the next simulation empties them.
public struct SimulationResult
{
    public SimulationStats stats;
    public List<BallCollisionEvent>? ballCollisionEvents;
    public List<WallCollisionEvent>? wallCollisionEvents;
    public List<PocketEvent>? pocketEvents;
    public List<BallPath>? ballPaths;
}
