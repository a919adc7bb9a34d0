/*
 * Names the places a recharge request can come from, with fixed numbers that survive reordering.
 */
namespace Common.GameplayProtocols.Player.CuesCharge;

public enum RechargePlaces
{
    AdvicePopup = 0,
    Equipment = 1,
    Shop = 2,
}
