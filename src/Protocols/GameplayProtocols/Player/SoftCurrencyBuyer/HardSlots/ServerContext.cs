/*
 * Holds the slots, addressed by array position when buying.
 */
namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.HardSlots;

public sealed class ServerContext
{
    public required Slot[] slots;
}
