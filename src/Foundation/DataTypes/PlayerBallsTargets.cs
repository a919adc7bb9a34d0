namespace Common.DataTypes;

public enum PlayerBallsTargets
{
    None = 0,
    Cue = 1,
    Solids = 2,
    Stripes = 3,
    Ball8 = 4,
}
