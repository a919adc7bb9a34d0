namespace Common.DataTypes;

public enum MissionPool
{
    Season = 0,
    Daily = 1,
}
