namespace Common.DataTypes;

public enum MatchFinishReason
{
    None = 0,
    Default = 1,
    Disconnected = 2,
    Forfeit = 3,
    EightAndCueBallPocketed = 4,
    EightBallPocketed = 5,
    EightAndCueBallPocketedLastHit = 6,
    EightBallPocketedWrongPocketLastHit = 7,
    Afk = 8,
}
