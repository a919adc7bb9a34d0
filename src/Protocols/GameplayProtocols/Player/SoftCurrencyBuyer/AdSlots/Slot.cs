/*
 * Describes one ad slot, whose state is told by its concrete type; only CooldownState carries a
 * ready time.
 */
namespace Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;

public sealed class Slot
{
    public long softAmount;
    public required string placementId;
    public required BaseState state;

    public abstract class BaseState;

    public sealed class ReadyState : BaseState;

    public sealed class CooldownState : BaseState
    {
        public DateTime readyUtc;
    }
}
