/*
 * Keeps the balls of a match under their physics ids and in the order of their arrival, and
 * answers searches by index, target type or nearness. Searches read the balls' current fields each
 * time, so a ball that is pocketed stays in the collection and is only skipped where the search
 * asks for it. AddBall and RemoveBall are the ways to change the membership.
 */
using System.Numerics;
using Common.DataTypes;

namespace Common.Core.Components.Balls;

using BilliardBall = BilliardBall.BilliardBall;

public interface IModel
{
    /// <summary>By their ids in the physics.</summary>
    IReadOnlyDictionary<int, BilliardBall> balls { get; }
    int ballsCount { get; }

    /// <summary>In the order in which they came; for what runs in every frame, as an enumerator would be garbage.</summary>
    BilliardBall GetBallAt(int index);

    /// <summary>The nearest ball on the table, seen from above.</summary>
    BilliardBall? GetClosestBall(Vector3 pointWorldPosition, out float distance);
    BilliardBall? GetClosestBall(Vector3 pointWorldPosition, out float distance, PlayerBallsTargets targetType);
    BilliardBall[] GetBallsByTargetType(PlayerBallsTargets targetType);
    BilliardBall[] GetUnPocketedBallsByTargetType(PlayerBallsTargets targetType);
}

public interface IController
{
    void AddBall(BilliardBall ball);
    void RemoveBall(BilliardBall ball);
}

public sealed class Component(BilliardBall[] balls) : IModel, IController
{
    // keeps the order in which the balls came, also after a removal
    private readonly OrderedDictionary<int, BilliardBall> _ballsByPhysId =
        new(balls.Select(ball => KeyValuePair.Create(ball.physBallId, ball)));

    public IReadOnlyDictionary<int, BilliardBall> balls => _ballsByPhysId;
    public int ballsCount => _ballsByPhysId.Count;

    /// <summary>
    /// Takes 0 up to ballsCount - 1 and throws outside that range. A removal moves the later balls
    /// down by one, so do not keep an index across it.
    /// </summary>
    public BilliardBall GetBallAt(int index) => _ballsByPhysId.GetAt(index).Value;

    /// <summary>
    /// Throws if the id is already present; the constructor does the same for duplicates.
    /// </summary>
    public void AddBall(BilliardBall ball) => _ballsByPhysId.Add(ball.physBallId, ball);

    /// <summary>
    /// Looks the ball up by its present id, so physBallId must not change while the ball is held.
    /// An unknown id is ignored.
    /// </summary>
    public void RemoveBall(BilliardBall ball) => _ballsByPhysId.Remove(ball.physBallId);

    /// <summary>
    /// Also finds a pocketed cue ball, and gives null if there is none.
    /// </summary>
    public BilliardBall? GetCueBall() =>
        _ballsByPhysId.Values.FirstOrDefault(ball => ball.targetType == PlayerBallsTargets.Cue);

    public BilliardBall[] GetBallsByTargetType(PlayerBallsTargets targetType) =>
        [.. _ballsByPhysId.Values.Where(ball => ball.targetType == targetType)];

    public BilliardBall[] GetUnPocketedBallsByTargetType(PlayerBallsTargets targetType) =>
        [.. _ballsByPhysId.Values.Where(ball => ball.targetType == targetType && !ball.pocketed)];

    public BilliardBall? GetClosestBall(Vector3 pointWorldPosition, out float distance) =>
        GetClosestBall(pointWorldPosition, out distance, PlayerBallsTargets.None);

    /// <summary>
    /// Goes through the balls once and keeps the nearest so far; on a tie the earlier ball wins.
    /// Here None as the target type means that any type will do.
    /// </summary>
    public BilliardBall? GetClosestBall(Vector3 pointWorldPosition, out float distance, PlayerBallsTargets targetType)
    {
        BilliardBall? closest = null;
        var least = float.MaxValue;
        foreach (var ball in _ballsByPhysId.Values)
        {
            if (ball.pocketed || targetType != PlayerBallsTargets.None && ball.targetType != targetType)
                continue;
            var offset = pointWorldPosition - ball.viewTransform.position;
            // Height is left out, and squares are enough for comparing: offsets of 3 in X and 4 in
            // Z give 25, and only the final result takes the root, 5.
            var squaredDistance = offset.X * offset.X + offset.Z * offset.Z;
            if (squaredDistance < least)
                (closest, least) = (ball, squaredDistance);
        }
        // A distance of 0 also stands for no match, so callers have to check the ball for null.
        distance = closest == null ? 0 : MathF.Sqrt(least);
        return closest;
    }
}
