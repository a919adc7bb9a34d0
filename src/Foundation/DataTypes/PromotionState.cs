namespace Common.DataTypes;

public enum PromotionState
{
    None = 0,
    Up = 1,
    Down = 2,
}
