namespace Common.DataTypes;

public enum MatchTag
{
    None = 0,
    FirstMatch = 1,
    SecondMatch = 2,
}
