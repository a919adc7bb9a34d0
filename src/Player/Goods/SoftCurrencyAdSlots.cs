/*
 * Keeps the ad slots in step with the server. Buy and StartCooldown only send requests; the slots
 * change when the server calls SetReady, SetCooldown or SetSoftAmounts, each of which edits the
 * shared state first and then raises its event.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SoftCurrencyBuyer.AdSlots;

namespace Client.Player.SoftCurrencyBuyer.AdSlots;

/// <summary>Chips for watching an ad. Only the server ends a slot's cooldown.</summary>
public interface IModel
{
    Slot[] slots { get; }
}

public interface IController
{
    IAsyncOperation<IAppliedGood> Buy(int slotIndex);
    IAsyncOperation StartCooldown(int slotIndex);
}

public interface IEvents
{
    event Action? onSoftAmountsChanged;
    event Action<int>? onCooldownBegun;
    event Action<int>? onBecomeReady;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onSoftAmountsChanged;
    public event Action<int>? onCooldownBegun;
    public event Action<int>? onBecomeReady;

    public Slot[] slots => state.slots;

    public IAsyncOperation<IAppliedGood> Buy(int slotIndex) => _server.Buy(slotIndex);

    /// <summary>
    /// The slot doesn't go into cooldown here but when SetCooldown arrives.
    /// </summary>
    public IAsyncOperation StartCooldown(int slotIndex) => _server.StartCooldown(slotIndex);

    void IClient.IReceiver.SetReady(int slotIndex)
    {
        slots[slotIndex].state = new Slot.ReadyState();
        onBecomeReady?.Invoke(slotIndex);
    }

    void IClient.IReceiver.SetCooldown(int slotIndex, DateTime readyUtc)
    {
        // No timer watches readyUtc, so the slot stays in CooldownState after that time until
        // SetReady arrives.
        slots[slotIndex].state = new Slot.CooldownState { readyUtc = readyUtc };
        onCooldownBegun?.Invoke(slotIndex);
    }

    void IClient.IReceiver.SetSoftAmounts(long[] softAmounts)
    {
        // Amounts go to slots by position. With three slots, [100, 200] sets slots 0 and 1 and
        // leaves slot 2 as it was; a fourth amount would throw.
        foreach (var (index, amount) in softAmounts.Index())
            slots[index].softAmount = amount;
        onSoftAmountsChanged?.Invoke();
    }
}
