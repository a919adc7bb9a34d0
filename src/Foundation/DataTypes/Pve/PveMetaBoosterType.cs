namespace Common.DataTypes.Pve;

public enum PveMetaBoosterType
{
    ExtraHits = 0,
    BallRemoval = 1,
    ExtraAccuracy = 2,
}
