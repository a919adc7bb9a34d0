/*
 * Names the balls so that each value equals the ball's number, with 0 for the cue ball.
 */
namespace Common.DataTypes;

public enum BallType
{
    CueBall = 0,
    Ball1 = 1,
    Ball2 = 2,
    Ball3 = 3,
    Ball4 = 4,
    Ball5 = 5,
    Ball6 = 6,
    Ball7 = 7,
    Ball8 = 8,
    Ball9 = 9,
    Ball10 = 10,
    Ball11 = 11,
    Ball12 = 12,
    Ball13 = 13,
    Ball14 = 14,
    Ball15 = 15,
}
