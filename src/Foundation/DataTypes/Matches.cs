namespace Common.DataTypes;

public enum MatchTag
{
    None = 0,
    FirstMatch = 1,
    SecondMatch = 2,
}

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

public enum FallReason
{
    None = 0,
    TimeOut = 1,
    CueBallPocketed = 2,
    WrongPocket = 3,
    WrongBallTypeInFirstCollision = 4,
    BallsDidNotCollide = 5,
    Ball8Pocketed = 6,
    Ball8AndCueBallPocketed = 7,
}
