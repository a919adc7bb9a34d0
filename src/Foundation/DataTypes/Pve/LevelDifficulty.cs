namespace Common.DataTypes.Pve;

public enum LevelDifficulty
{
    Normal = 0,
    Hard = 1,
    VeryHard = 2,
}
