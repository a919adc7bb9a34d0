namespace Common.DataTypes;

public enum RewardState
{
    Locked = 0,
    Unlocked = 1,
    Collected = 2,
}

public enum PromotionState
{
    None = 0,
    Up = 1,
    Down = 2,
}

public static class Leagues
{
    public const int PlayerId = -1;
}

public enum MissionPool
{
    Season = 0,
    Daily = 1,
}

public enum MissionDifficulty
{
    Daily = 0,
    Normal = 1,
    Hard = 2,
}

public enum WheelType
{
    Basic = 0,
    Premium = 1,
}

public class WheelTicketPrice
{
    public WheelType type;
    public int count;
}
