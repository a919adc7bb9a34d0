namespace Common.DataTypes;

public static class Leagues
{
    public const int PlayerId = -1;
}
