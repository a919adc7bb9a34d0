/*
 * Wraps another rack and moves its balls by random distances between minShift and maxShift.
 * GetPositions asks the inner rack for its places and passes them through a shifter chosen by the
 * shift type; the radius comes from the inner rack unchanged.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Billiard.Config.BallPositions;

/// <summary>Another rack, with each ball a little off its place: no two breaks are alike.</summary>
public sealed class RandomShiftPositionsConfig(BasePositionsConfig basePositionsConfig,
    RandomShiftPositionsConfig.PositionShiftType positionShiftType, float minShift, float maxShift,
    int[] shiftExceptionIndexes) : BasePositionsConfig
{
    private readonly int[] _shiftExceptionIndexes = shiftExceptionIndexes;

    public BasePositionsConfig basePositionsConfig { get; } = basePositionsConfig;
    public PositionShiftType positionShiftType { get; } = positionShiftType;
    public float minShift { get; } = minShift;
    public float maxShift { get; } = maxShift;

    /// <summary>Shifted anew on every call.</summary>
    public override Vector2[] GetPositions()
    {
        var positions = basePositionsConfig.GetPositions();
        // Without a shifter the inner rack's own array is returned, not a copy, so a
        // FixedPositionsConfig inside would be changed by writing to the result.
        return CreateShifter()?.GetPositions(positions, new Vector2(minShift, maxShift), _shiftExceptionIndexes) ?? positions;
    }

    public override float GetRadius() => basePositionsConfig.GetRadius();

    /// <summary>
    /// Makes a new shifter for every call; an unknown type throws instead of leaving the balls
    /// unshifted.
    /// </summary>
    private IPositionShifter? CreateShifter() => positionShiftType switch
    {
        PositionShiftType.None => null,
        PositionShiftType.Circle => new CirclePositionsShifter(CreateRandom(), Engine.current.random),
        PositionShiftType.AxisAsymmetry16Pyramid => new AxisAsymmetry16PyramidPositionsShifter(CreateRandom()),
        _ => throw new ArgumentOutOfRangeException(nameof(positionShiftType), positionShiftType, null),
    };

    /// <summary>
    /// The seed is drawn from the engine's generator, so the state of that generator decides the
    /// shifts, and each call advances it.
    /// </summary>
    private static Random CreateRandom() => new(Engine.current.random.Range(0, int.MaxValue));

    public enum PositionShiftType
    {
        None = 0,
        Circle = 1,
        AxisAsymmetry16Pyramid = 2,
    }
}
