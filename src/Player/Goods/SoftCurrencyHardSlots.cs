/*
 * Shows the packs and sends a purchase to the server by slot index; new slots arrive through
 * UpdateSlots, which overwrites the current ones and raises the event.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SoftCurrencyBuyer.HardSlots;

namespace Client.Player.SoftCurrencyBuyer.HardSlots;

/// <summary>The packs of chips that gems buy. They also set the rate of every exchange.</summary>
public interface IModel
{
    Slot[] slots { get; }
}

public interface IController
{
    IAsyncOperation<IAppliedGood> Buy(int slotIndex);
}

public interface IEvents
{
    event Action? onSoftAmountsChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onSoftAmountsChanged;

    public Slot[] slots => state.slots;

    public IAsyncOperation<IAppliedGood> Buy(int slotIndex) => _server.Buy(slotIndex);

    void IClient.IReceiver.UpdateSlots(Slot[] slots)
    {
        // Copies into the existing array, so callers that hold it see the new slots. A shorter
        // update leaves the tail unchanged, and a longer one throws before the event.
        slots.CopyTo(state.slots, 0);
        onSoftAmountsChanged?.Invoke();
    }
}
