/*
 * Holds the ad slots, whose array position serves as slotIndex.
 */
namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;

public sealed class ServerContext
{
    public required Slot[] slots;
}
