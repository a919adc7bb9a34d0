namespace Common.DataTypes;

public enum RewardState
{
    Locked = 0,
    Unlocked = 1,
    Collected = 2,
}
