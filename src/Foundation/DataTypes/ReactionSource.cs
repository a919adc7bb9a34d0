namespace Common.DataTypes;

public enum ReactionSource
{
    Starter = 0,
    Assistant = 1,
    DirectSale = 2,
    Other = 3,
}
