using System.Numerics;
using Common.Core.Helpers;
using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Core.Billiard.Config.BallPositions;

public interface IPositionShifter
{
    /// <summary>New positions, moved by distances between x and y of the limits; the exceptions stay where they are.</summary>
    Vector2[] GetPositions(IReadOnlyList<Vector2> positions, Vector2 shiftLimits, IReadOnlyList<int> exceptionIndexes);
}

/// <summary>Moves each ball in any direction.</summary>
public sealed class CirclePositionsShifter(Random random, RandomNumbers directions) : IPositionShifter
{
    public Vector2[] GetPositions(IReadOnlyList<Vector2> positions, Vector2 shiftLimits, IReadOnlyList<int> exceptionIndexes) =>
    [
        .. positions.Select((position, i) =>
        {
            var shift = directions.insideUnitCircle.Normalized() * RandomHelper.RandomRange(shiftLimits.X, shiftLimits.Y, random);
            return exceptionIndexes.Contains(i) ? position : position + shift;
        }),
    ];
}

/// <summary>
/// For the cue ball and a pyramid, listed from its apex row by row. Balls that mirror each other in a row never both move
/// to the same side, so that a break doesn't favour one.
/// </summary>
public sealed class AxisAsymmetry16PyramidPositionsShifter(Random random) : IPositionShifter
{
    private const int ShiftsCount = 16;

    private static readonly (int a, int b)[] _symmetryPairs = [(2, 3), (4, 6), (7, 10), (8, 9), (11, 15), (12, 14)];

    public Vector2[] GetPositions(IReadOnlyList<Vector2> positions, Vector2 shiftLimits, IReadOnlyList<int> exceptionIndexes)
    {
        var shifts = new Vector2[ShiftsCount];
        for (var i = 0; i < ShiftsCount; i++)
            shifts[i] = new Vector2(Draw(), Draw());
        foreach (var (a, b) in _symmetryPairs)
        {
            if (shifts[a].X * shifts[b].X > 0)
                shifts[a].X = -shifts[a].X;
        }
        return [.. positions.Select((position, i) => exceptionIndexes.Contains(i) ? position : position + shifts[i])];

        float Draw() => RandomHelper.RandomSign(random) * RandomHelper.RandomRange(shiftLimits.X, shiftLimits.Y, random);
    }
}
