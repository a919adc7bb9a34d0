using Billiard.Physics.Results;
using Client.Core.Rules;
using Common.DataTypes;

namespace Client.Core.Shots;

/// <summary>What the physics tells of one shot.</summary>
public sealed class ShotLog(int cueBallId)
{
    public List<BallCollisionEvent> ballCollisions { get; } = [];
    public List<WallCollisionEvent> wallCollisions { get; } = [];
    public List<PocketEvent> pocketEvents { get; } = [];

    /// <summary>The first ball that the cue ball touched.</summary>
    public int? firstTouchedBallId { get; private set; }

    public void Add(SimulationResult result)
    {
        foreach (var collision in result.ballCollisionEvents ?? [])
        {
            ballCollisions.Add(collision);
            firstTouchedBallId ??= GetOtherBall(collision, cueBallId);
        }
        wallCollisions.AddRange(result.wallCollisionEvents ?? []);
        pocketEvents.AddRange(result.pocketEvents ?? []);
    }

    /// <summary>What happened, in the words of the rules.</summary>
    /// <param name="balls">By their ids in the physics.</param>
    public Shot Describe(IReadOnlyList<BallType> balls, int? calledPocketId)
    {
        return new Shot
        {
            firstTouched = firstTouchedBallId is { } firstTouched ? balls[firstTouched] : null,
            pocketed = GetTypes(pocketEvents),
            pocketedAsCalled = calledPocketId == null ? null : GetTypes(pocketEvents.Where(fall => fall.pocketId == calledPocketId)),
        };

        BallType[] GetTypes(IEnumerable<PocketEvent> falls) => [.. falls.Select(fall => balls[fall.ballId])];
    }

    /// <summary>None when the ball took no part in the collision.</summary>
    public static int? GetOtherBall(BallCollisionEvent collision, int ballId) =>
        collision.ball1Id == ballId ? collision.ball2Id
        : collision.ball2Id == ballId ? collision.ball1Id
        : null;
}
