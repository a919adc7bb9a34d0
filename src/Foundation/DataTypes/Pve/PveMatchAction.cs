namespace Common.DataTypes.Pve;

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
