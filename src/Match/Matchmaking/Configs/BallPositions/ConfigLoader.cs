using Common.Matchmaking.Configs.Math;
using QuarnMobile.FileSystemDriver;
using Quelnum;

namespace Common.Matchmaking.Configs.BallPositions;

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
