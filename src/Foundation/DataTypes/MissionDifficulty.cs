namespace Common.DataTypes;

public enum MissionDifficulty
{
    Daily = 0,
    Normal = 1,
    Hard = 2,
}
