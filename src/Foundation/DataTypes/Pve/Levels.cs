namespace Common.DataTypes.Pve;

public enum LevelDifficulty
{
    Normal = 0,
    Hard = 1,
    VeryHard = 2,
}

public enum PveMatchAction
{
    BallsPocketed = 1,
    KissShot = 2,
    KickShot = 3,
    CaromShot = 4,
    BankShot = 5,
    NicePot = 6,
    DoublePot = 7,
    TriplePot = 8,
    QuadroPot = 9,
    MultiPot = 10,
    XInARow = 11,
}

public enum PveMetaBoosterType
{
    ExtraHits = 0,
    BallRemoval = 1,
    ExtraAccuracy = 2,
}
