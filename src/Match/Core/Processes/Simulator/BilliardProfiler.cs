/*
 * Publishes timings and counts of the physics through the .NET diagnostics types. The activity
 * methods each start a span that lasts until the caller disposes it, while Count adds the figures
 * of one simulation to running counters.
 */
using System.Diagnostics;
using System.Diagnostics.Metrics;
using Billiard.Physics.Results;

namespace Common.Pool.Core.Processes.Simulator;

/// <summary>What the table's physics costs, for the platform's diagnostic tools. Costs next to nothing while none listens.</summary>
public static class BilliardProfiler
{
    private const string Category = "Billiard.Physics";

    /// <summary>
    /// Listeners subscribe by name; the source and the meter share one, so a single name finds
    /// both.
    /// </summary>
    private static readonly ActivitySource _source = new(Category);
    private static readonly Meter _meter = new(Category);
    private static readonly Counter<int> _steps = _meter.CreateCounter<int>("Steps");
    private static readonly Counter<int> _subSteps = _meter.CreateCounter<int>("SubSteps");
    private static readonly Counter<int> _broadContacts = _meter.CreateCounter<int>("BroadContacts");
    private static readonly Counter<int> _narrowContacts = _meter.CreateCounter<int>("NarrowContacts");
    private static readonly Counter<int> _collisions = _meter.CreateCounter<int>("Collisions");
    private static readonly Counter<int> _activeBalls = _meter.CreateCounter<int>("ActiveBalls");
    private static readonly Counter<int> _dirtyBalls = _meter.CreateCounter<int>("DirtyBalls");

    /// <summary>
    /// Returns null when nobody listens, which a using declaration accepts, so callers need no
    /// check.
    /// </summary>
    public static Activity? Simulate() => _source.StartActivity("Billiard.Physics.Simulate");

    public static Activity? UpdateBalls() => _source.StartActivity("Billiard.UpdateBalls");

    public static Activity? ProcessEvents() => _source.StartActivity("Billiard.ProcessEvents");

    public static Activity? ProcessSounds() => _source.StartActivity("Billiard.ProcessEvents.Sounds");

    /// <summary>
    /// Simulator starts this while the ProcessEvents span is still open, so it is recorded as a
    /// child of that span.
    /// </summary>
    public static Activity? ProcessPockets() => _source.StartActivity("Billiard.ProcessEvents.Pockets");

    /// <summary>
    /// Expects the figures of a single run, not totals, since counters sum what they get: 3 steps
    /// and then 5 are reported as 8.
    /// </summary>
    public static void Count(in SimulationStats stats)
    {
        _steps.Add(stats.steps);
        _subSteps.Add(stats.subSteps);
        _broadContacts.Add(stats.broadContacs);
        _narrowContacts.Add(stats.narrowContacts);
        _collisions.Add(stats.collisions);
        _activeBalls.Add(stats.activeBalls);
        _dirtyBalls.Add(stats.dirtyBalls);
    }
}
