using Common.Matchmaking.Configs.Math;
using QuarnMobile.ConfigLoader.SeparatedDictJsonConfigLoader;
using QuarnMobile.FileSystemDriver;
using Quelnum;
using static Common.Core.Billiard.Config.BallPositions.RandomShiftPositionsConfig;

namespace Common.Matchmaking.Configs.BallPositions;

/// <summary>A rack as the files hold it; each names its kind.</summary>
public abstract class BaseRawConfig;

public sealed class FixedPositionsRawConfig : BaseRawConfig
{
    public Vector2Config[] ballPositions = [];
    public float ballRadius;
}

public sealed class RandomShiftPositionsRawConfig : BaseRawConfig
{
    public float minBallPositionsShift;
    public float maxBallPositionsShift;
    public int[] shiftBallPositionsExceptionIndexes = [];

    /// <summary>The rack to shift, from the same files.</summary>
    public string basePositionsKey = null!;
    public PositionShiftType positionShiftType;
}

/// <summary>A rack in the numbers of the physics.</summary>
public abstract class BaseConfig;

public sealed class FixedPositionsConfig : BaseConfig
{
    public QVector2[] ballPositions = [];
    public quelnum ballRadius;
}

public sealed class RandomShiftPositionsConfig : BaseConfig
{
    public float minBallPositionsShift;
    public float maxBallPositionsShift;
    public int[] shiftBallPositionsExceptionIndexes = [];
    public string basePositionsKey = null!;
    public PositionShiftType positionShiftType;
}

public sealed class RawConfigsLoader(IFileSystemDriver fileSystemDriver)
    : SeparatedDictJsonConfigLoader<string, BaseRawConfig>(fileSystemDriver, "Matchmaking/BallPositions/");

/// <summary>The stored racks by their key. Shifting is left to the reader.</summary>
public sealed class ConfigLoader(IFileSystemDriver fileSystemDriver)
{
    private readonly RawConfigsLoader _rawConfigsLoader = new(fileSystemDriver);

    public IReadOnlyDictionary<string, BaseConfig> Load() =>
        _rawConfigsLoader.Load().ToDictionary(entry => entry.Key, entry => Convert(entry.Value));

    private static BaseConfig Convert(BaseRawConfig config) => config switch
    {
        FixedPositionsRawConfig positions => new FixedPositionsConfig
        {
            ballPositions = [.. positions.ballPositions.Select(position => position.ToQuelnum2())],
            ballRadius = (quelnum)positions.ballRadius,
        },
        RandomShiftPositionsRawConfig shift when Enum.IsDefined(shift.positionShiftType) => new RandomShiftPositionsConfig
        {
            minBallPositionsShift = shift.minBallPositionsShift,
            maxBallPositionsShift = shift.maxBallPositionsShift,
            shiftBallPositionsExceptionIndexes = shift.shiftBallPositionsExceptionIndexes,
            basePositionsKey = shift.basePositionsKey,
            positionShiftType = shift.positionShiftType,
        },
        _ => throw new ArgumentOutOfRangeException(nameof(config), config, null),
    };
}
