/*
 * Gives each ball a shift of random direction and random length, and leaves the excepted indexes
 * in place.
 */
using System.Numerics;
using Common.Core.Helpers;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Core.Billiard.Config.BallPositions;

/// <summary>Moves each ball in any direction.</summary>
public sealed class CirclePositionsShifter(Random random, RandomNumbers directions) : IPositionShifter
{
    private readonly Random _random = random;

    public Vector2[] GetPositions(IReadOnlyList<Vector2> positions, Vector2 shiftLimits, IReadOnlyList<int> exceptionIndexes) =>
    [
        .. positions.Select((position, i) =>
        {
            // Normalizing leaves the length to the second draw alone. Both draws happen before the
            // exception check, so exceptions do not alter the shifts of later balls.
            var shift = directions.insideUnitCircle.Normalized() * RandomHelper.RandomRange(shiftLimits.X, shiftLimits.Y, _random);
            return exceptionIndexes.Contains(i) ? position : position + shift;
        }),
    ];
}
