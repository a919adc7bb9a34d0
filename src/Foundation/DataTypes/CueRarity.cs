namespace Common.DataTypes;

public enum CueRarity
{
    Beginner = 0,
    Common = 1,
    Rare = 2,
    Epic = 3,
}
