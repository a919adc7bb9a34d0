using static Common.Core.Billiard.Config.BallPositions.RandomShiftPositionsConfig;

namespace Common.Matchmaking.Configs.BallPositions;

public sealed class RandomShiftPositionsRawConfig : BaseRawConfig
{
    public float minBallPositionsShift;
    public float maxBallPositionsShift;
    public int[] shiftBallPositionsExceptionIndexes = [];

    /// <summary>The rack to shift, from the same files.</summary>
    public string basePositionsKey = null!;
    public PositionShiftType positionShiftType;
}
