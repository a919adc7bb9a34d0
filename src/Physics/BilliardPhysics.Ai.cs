/*
 * Resolves ids through the dictionaries of balls, pockets and walls and leaves the geometry to
 * BilliardAiPhysics. Except for WillTargetBeReached, the queries first go through PrepareAi, which
 * hands the current balls and the obstacle scale to one shared instance. That call runs before the
 * ids are looked up, so an unknown id throws KeyNotFoundException with the instance already
 * updated. Since the queries share this instance, they must not run concurrently.
 */
using Billiard.Physics.Ai;
using Quelnum;

namespace Billiard.Physics;

// The bot's questions, by external ids. obstacleBallsRadiusModifier scales the balls in the way.
public sealed partial class BilliardPhysics
{
    /// <summary>
    /// Created once by the constructor; ResetTableConfig passes it the new table instead of
    /// replacing it.
    /// </summary>
    private readonly BilliardAiPhysics _aiPhysics;

    /// <summary>
    /// Calls made directly on this object bypass PrepareAi, so the caller has to set the balls and
    /// the scale first.
    /// </summary>
    public BilliardAiPhysics aiPhysics => _aiPhysics;

    public DirectionsCone GetBallToPocketDirectionsCone(
        int hitBallId, int pocketId, quelnum obstacleBallsRadiusModifier, BilliardAiPhysicsDebug? debug = null) =>
        PrepareAi(obstacleBallsRadiusModifier)
            .GetBallToPocketDirectionsCone(_externalBallIds[hitBallId], _pocketById[pocketId], debug);

    public DirectionsCone GetBallToBallDirectionsCone(
        int hitBallId, int targetBallId, quelnum obstacleBallsRadiusModifier, BilliardAiPhysicsDebug? debug = null) =>
        PrepareAi(obstacleBallsRadiusModifier)
            .GetBallToBallDirectionsCone(_externalBallIds[hitBallId], _externalBallIds[targetBallId], debug);

    /// <summary>For a ball that may still be placed anywhere; its id only keeps it out of its own way.</summary>
    public DirectionsCone GetCustomBallToBallDirectionsCone(
        int customBallId, QVector2 customBallPosition, quelnum customBallRadius, int targetBallId,
        quelnum obstacleBallsRadiusModifier, BilliardAiPhysicsDebug? debug = null) =>
        PrepareAi(obstacleBallsRadiusModifier)
            .GetBallToBallDirectionsCone(customBallId, customBallPosition, customBallRadius, _externalBallIds[targetBallId], debug);

    /// <summary>
    /// The static helper gets only the ball's position and radius and one segment. segmentIndex
    /// counts from zero within the wall's segments, and an index outside them throws.
    /// </summary>
    public bool GetWallReflectedBallPosition(
        int hitBallId, int wallId, int segmentIndex, quelnum obstacleBallsRadiusModifier, out QVector2 reflectedPosition)
    {
        PrepareAi(obstacleBallsRadiusModifier);
        var ball = _externalBallIds[hitBallId];
        return BilliardAiPhysics.GetWallReflectedBallPosition(
            ball.position, ball.radius, _wallById[wallId].segments[segmentIndex], out reflectedPosition);
    }

    /// <summary>
    /// The position comes from the caller, while the radius is read from the ball, so hitBallId
    /// must be registered here.
    /// </summary>
    public DirectionsCone GetReflectedBallToBallDirectionsCone(
        int hitBallId, QVector2 reflectedHitBallPosition, int targetBallId, int wallId,
        quelnum obstacleBallsRadiusModifier, BilliardAiPhysicsDebug? debug = null) =>
        PrepareAi(obstacleBallsRadiusModifier).GetReflectedBallToBallDirectionsCone(
            hitBallId, reflectedHitBallPosition, _externalBallIds[hitBallId].radius, _externalBallIds[targetBallId], wallId, debug);

    /// <summary>
    /// Here the radius is passed in too, so hitBallId isn't looked up in this method.
    /// </summary>
    public DirectionsCone GetReflectedBallToPocketDirectionsCone(
        int hitBallId, QVector2 reflectedHitBallPosition, quelnum hitBallRadius, int pocketId, int wallId,
        quelnum obstacleBallsRadiusModifier, BilliardAiPhysicsDebug? debug = null) =>
        PrepareAi(obstacleBallsRadiusModifier).GetReflectedBallToPocketDirectionsCone(
            hitBallId, reflectedHitBallPosition, hitBallRadius, _pocketById[pocketId], wallId, debug);

    public DirectionsCone GetConeToWallReflectedCone(
        int hitBallId, int wallId, int segmentIndex, QVector2 reflectedBallPosition, DirectionsCone reflectedCone,
        quelnum obstacleBallsRadiusModifier)
    {
        PrepareAi(obstacleBallsRadiusModifier);
        return BilliardAiPhysics.GetConeToWallReflectedCone(
            _externalBallIds[hitBallId], _wallById[wallId].segments[segmentIndex], reflectedBallPosition, reflectedCone);
    }

    public DirectionsCone ShrinkBallToReflectionWallCone(
        int hitBallId, int wallId, DirectionsCone fullDirectionsCone,
        quelnum obstacleBallsRadiusModifier, BilliardAiPhysicsDebug? debug = null) =>
        PrepareAi(obstacleBallsRadiusModifier)
            .ShrinkBallToReflectionWallCone(_externalBallIds[hitBallId], wallId, fullDirectionsCone, debug);

    /// <summary>
    /// Needs no PrepareAi: the static helper receives the configuration and the whole id
    /// dictionary, which also holds pocketed balls.
    /// </summary>
    public bool WillTargetBeReached(
        IReadOnlyList<int> ballsIdsOnWay, QVector2 cueBallPosition, quelnum cueBallRadius, quelnum lastBallTargetDistance,
        quelnum hitSpeed, QVector2 hitDirection) =>
        BilliardAiPhysics.WillTargetBeReached(
            _config, _externalBallIds, ballsIdsOnWay, cueBallPosition, cueBallRadius, lastBallTargetDistance, hitSpeed, hitDirection);

    /// <summary>
    /// Both values are set anew for every query, because balls move between queries and each caller
    /// chooses its own scale. Returning the instance lets the query be chained to the call.
    /// </summary>
    private BilliardAiPhysics PrepareAi(quelnum obstacleBallsRadiusModifier)
    {
        _aiPhysics.SetBalls(_world.ballsOnTable);
        _aiPhysics.SetObstacleBallsRadiusModifier(obstacleBallsRadiusModifier);
        return _aiPhysics;
    }
}
