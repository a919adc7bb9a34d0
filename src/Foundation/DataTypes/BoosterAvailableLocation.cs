/*
 * Names locations as single bits, so Offer | Shop gives a distinct 5.
 */
namespace Common.DataTypes;

public enum BoosterAvailableLocation
{
    None = 0,
    Offer = 1,
    Season = 2,
    Shop = 4,
}
