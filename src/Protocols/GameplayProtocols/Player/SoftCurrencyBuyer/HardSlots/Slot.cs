/*
 * Pairs an amount of soft currency with what it costs.
 */
namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.HardSlots;

public sealed class Slot
{
    public long softAmount;
    public long price;
}
