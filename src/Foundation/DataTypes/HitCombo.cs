namespace Common.DataTypes;

public enum HitCombo
{
    KissShot = 1,
    KickShot = 2,
    CaromShot = 3,
    BankShot = 4,
    DoublePot = 5,
    TriplePot = 6,
    QuadroPot = 7,
    MultiPot = 8,
}
