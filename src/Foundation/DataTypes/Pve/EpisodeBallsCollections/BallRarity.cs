namespace Common.DataTypes.Pve.EpisodeBallsCollections;

public enum BallRarity
{
    Common = 0,
    Rare = 1,
}
