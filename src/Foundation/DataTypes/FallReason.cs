namespace Common.DataTypes;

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
