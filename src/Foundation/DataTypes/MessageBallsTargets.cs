namespace Common.DataTypes;

public enum MessageBallsTargets
{
    Solids = 0,
    Stripes = 1,
}
