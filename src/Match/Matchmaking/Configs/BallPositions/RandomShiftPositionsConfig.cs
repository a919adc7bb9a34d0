using static Common.Core.Billiard.Config.BallPositions.RandomShiftPositionsConfig;

namespace Common.Matchmaking.Configs.BallPositions;

public sealed class RandomShiftPositionsConfig : BaseConfig
{
    public float minBallPositionsShift;
    public float maxBallPositionsShift;
    public int[] shiftBallPositionsExceptionIndexes = [];
    public string basePositionsKey = null!;
    public PositionShiftType positionShiftType;
}
