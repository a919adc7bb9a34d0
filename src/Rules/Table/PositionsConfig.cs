using System.Numerics;
using Common.Core.Configuration;
using Common.Matchmaking.Configs.BallPositions;
using Common.Matchmaking.Configs.Math;
using Orvex;

namespace Common.Core.Billiard.Config.BallPositions;

/// <summary>A rack: where the balls lie, in metres, and how large they are.</summary>
public abstract class BasePositionsConfig
{
    public string name { get; init; } = null!;

    public abstract Vector2[] GetPositions(RandomNumbers random);

    public abstract float GetRadius();
}

public sealed class FixedPositionsConfig(float radius, Vector2[] positions) : BasePositionsConfig
{
    private Vector2[] _positions = positions;

    public override Vector2[] GetPositions(RandomNumbers random) => _positions;

    public override float GetRadius() => radius;

    public void SetPositions(Vector2[] positions) => _positions = positions;

    public static FixedPositionsRawConfig GetRawFixedPositionsRawConfig(FixedPositionsConfig config) => new()
    {
        ballPositions = [.. config._positions.Select(position => new Vector2Config { x = position.X, y = position.Y })],
        ballRadius = config.GetRadius(),
    };

    /// <summary>Logs the rack as a file of the folder "Matchmaking/BallPositions/" holds it.</summary>
    public void ConsoleWriteRawPositionsConfig(Action<string> log) =>
        log(RawConfigText.Write<BaseRawConfig>(name, GetRawFixedPositionsRawConfig(this)));
}

/// <summary>Another rack, with each ball a little off its place: no two breaks are alike.</summary>
public sealed class RandomShiftPositionsConfig(BasePositionsConfig basePositionsConfig,
    RandomShiftPositionsConfig.PositionShiftType positionShiftType, float minShift, float maxShift,
    int[] shiftExceptionIndexes) : BasePositionsConfig
{
    public BasePositionsConfig basePositionsConfig { get; } = basePositionsConfig;
    public PositionShiftType positionShiftType { get; } = positionShiftType;
    public float minShift { get; } = minShift;
    public float maxShift { get; } = maxShift;

    /// <summary>Shifted anew on every call.</summary>
    public override Vector2[] GetPositions(RandomNumbers random)
    {
        var positions = basePositionsConfig.GetPositions(random);
        return CreateShifter(random)?.GetPositions(positions, new Vector2(minShift, maxShift), shiftExceptionIndexes) ?? positions;
    }

    public override float GetRadius() => basePositionsConfig.GetRadius();

    private IPositionShifter? CreateShifter(RandomNumbers random) => positionShiftType switch
    {
        PositionShiftType.None => null,
        PositionShiftType.Circle => new CirclePositionsShifter(random.CreateGenerator(), random),
        PositionShiftType.AxisAsymmetry16Pyramid => new AxisAsymmetry16PyramidPositionsShifter(random.CreateGenerator()),
        _ => throw new ArgumentOutOfRangeException(nameof(positionShiftType), positionShiftType, null),
    };

    public enum PositionShiftType
    {
        None = 0,
        Circle = 1,
        AxisAsymmetry16Pyramid = 2,
    }
}
