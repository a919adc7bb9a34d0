/*
 * Builds the opening shot without searching for a path or asking the physics. GetHit settles where
 * the cue ball stands, drawing places from GetRandomPlace when it may be moved, and then aims from
 * there at the centre of the other balls. The path stays empty, so the resulting hit has no pocket
 * and no first ball.
 */
using System.Numerics;
using Billiard.Physics.Ai;
using Common.Core.Configuration.Table;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>The break: all force into the middle of the rack.</summary>
public static class BreakTriangleHitCalculator
{
    private const int PlacingTriesCount = 10;
    private const float ConeAngle = 0.017453292f;

    public static Hit GetHit(DifficultyDataModel difficulty, ActiveBalls activeBalls, int cueBallId, float cueMaxForce,
        bool moveCueBall, Random random, DragArea dragAreaKitchen)
    {
        var position = activeBalls.GetBall(cueBallId).position;
        // When the ball may not be moved, the loop doesn't run and nothing is drawn from the
        // generator. If no try lands in the kitchen, the ball stays where it is.
        for (var i = 0; moveCueBall && i < PlacingTriesCount; i++)
        {
            var place = GetRandomPlace(difficulty, random);
            if (!dragAreaKitchen.Contains((QVector2)place))
                continue;
            position = place;
            break;
        }

        var rack = activeBalls.balls.Where(ball => ball.Key != cueBallId).Select(ball => ball.Value.position).ToArray();
        // The centre of the box around the balls, not their average. With x from 1 to 3, y from -1
        // to 1 and the cue ball at (-4, 0), it is (2, 0) and the direction (6, 0), which is left
        // unnormalized. At least one other ball is needed, as Aggregate throws on an empty array.
        var direction = (rack.Aggregate(Vector2.Min) + rack.Aggregate(Vector2.Max)) / 2 - position;
        var hitWay = new HitWay
        {
            cueHitDirectionsCone = new DirectionsCone((QVector2)direction, (quelnum)ConeAngle),
            cueBallPosition = position,
            type = HitWay.HitWayType.BreakTriangle,
        };
        return new Hit(hitWay, new HitParameters(cueMaxForce, Vector2.Zero, direction), complexity: 0, toPocketHit: false);
    }

    private static Vector2 GetRandomPlace(DifficultyDataModel difficulty, Random random)
    {
        // The area is chosen anew on each call, so repeated tries may come from different areas.
        switch (RandomHelper.RandomWeightedKey(difficulty.weightedBallPlacingAreas, random))
        {
            case DifficultyDataModel.RectangleArea { rect: var rect }:
                var x = RandomHelper.RandomRange(rect.xMin, rect.xMax, random);
                return new Vector2(x, RandomHelper.RandomRange(rect.yMin, rect.yMax, random));
            case DifficultyDataModel.CircleArea circle:
                return circle.position + RandomHelper.RandomInsideCircle(circle.radius, random);
            case var area:
                throw new ArgumentOutOfRangeException(nameof(difficulty), area, null);
        }
    }
}
