namespace Common.DataTypes;

public enum TrickShot
{
    CaromShot = 0,
    KissShot = 1,
    KickShot = 2,
    BankShot = 3,
}
