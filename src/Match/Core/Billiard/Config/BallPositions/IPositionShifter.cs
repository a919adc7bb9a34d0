using System.Numerics;

namespace Common.Core.Billiard.Config.BallPositions;

public interface IPositionShifter
{
    /// <summary>New positions, moved by distances between x and y of the limits; the exceptions stay where they are.</summary>
    Vector2[] GetPositions(IReadOnlyList<Vector2> positions, Vector2 shiftLimits, IReadOnlyList<int> exceptionIndexes);
}
