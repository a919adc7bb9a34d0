using System.Numerics;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Core.Billiard.Config.BallPositions;

/// <summary>Moves each ball in any direction.</summary>
public sealed class CirclePositionsShifter(Random random, RandomNumbers directions) : IPositionShifter
{
    private const float ShortestDirection = 1e-5f;

    private readonly Random _random = random;

    public Vector2[] GetPositions(IReadOnlyList<Vector2> positions, Vector2 shiftLimits, IReadOnlyList<int> exceptionIndexes) =>
    [
        .. positions.Select((position, i) =>
        {
            var direction = directions.insideUnitCircle;
            direction = direction.Length() > ShortestDirection ? Vector2.Normalize(direction) : Vector2.Zero;
            var shift = direction * RandomHelper.RandomRange(shiftLimits.X, shiftLimits.Y, _random);
            return exceptionIndexes.Contains(i) ? position : position + shift;
        }),
    ];
}
