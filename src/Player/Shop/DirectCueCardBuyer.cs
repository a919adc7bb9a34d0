/*
 * Holds the current sale of cue cards by slot and sends purchases to the server. Activate brings a
 * whole new sale and RefreshSlot replaces one slot in it, each followed by its event. Lookups by
 * slot go through GetOffer, and price and steps then depend on whether the offer found is in
 * stock. Buy changes no slot by itself.
 */
using Common.GameplayProtocols.Player.DirectCueCardBuyer;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.DirectCueCardBuyer.ServerContext;

namespace Client.Player.DirectCueCardBuyer;

/// <summary>The day's cue cards. All but <see cref="isActive"/> needs a running sale.</summary>
public interface IModel
{
    bool isActive { get; }
    ISlot[] slots { get; }
    DateTime refreshUtc { get; }
    bool isWatched { get; }

    string GetCueKey(int slotIndex);

    /// <summary>Only for a slot that has steps left.</summary>
    long GetCardPrice(int slotIndex);

    int GetStepsLeftCount(int slotIndex);

    int GetCardsPerStep(int slotIndex);
}

public interface IController
{
    /// <summary>Counts at once, without waiting for the server.</summary>
    void SetWatched();
}

public interface IHardBuyer
{
    IAsyncOperation<IAppliedGood> Buy(int slotIndex);
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onWatched;
    event Action<int>? onSlotRefreshed;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IHardBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActivated;
    public event Action? onWatched;
    public event Action<int>? onSlotRefreshed;

    public bool isActive => state.activeState != null;
    public ISlot[] slots => sale.slots;
    public DateTime refreshUtc => sale.refreshUtc;
    public bool isWatched => sale.isWatched;

    private ActiveState sale => state.activeState!;

    public string GetCueKey(int slotIndex) => GetOffer(slotIndex).cueKey;

    public long GetCardPrice(int slotIndex) => ((AvailableSlot.InStockCueOffer)GetOffer(slotIndex)).price.amount;

    /// <summary>
    /// Zero when the offer is not in stock, so a result above zero means that GetCardPrice can be
    /// called for the slot.
    /// </summary>
    public int GetStepsLeftCount(int slotIndex) => (GetOffer(slotIndex) as AvailableSlot.InStockCueOffer)?.stepsLeft ?? 0;

    public int GetCardsPerStep(int slotIndex) => GetOffer(slotIndex).cardsPerStep;

    /// <summary>
    /// Sets the flag before the request and the event, so listeners find isWatched true. The
    /// outcome of the request is not looked at.
    /// </summary>
    public void SetWatched()
    {
        sale.isWatched = true;
        _server.SetWatched();
        onWatched?.Invoke();
    }

    public IAsyncOperation<IAppliedGood> Buy(int slotIndex) => _server.Buy(slotIndex);

    void IClient.IReceiver.Activate(ActiveState activeState)
    {
        state.activeState = activeState;
        onActivated?.Invoke();
    }

    /// <summary>
    /// Writes into the live array that slots returns, so a caller that kept it sees the change. The
    /// sale counts as unwatched again, and the flag is cleared before listeners run.
    /// </summary>
    void IClient.IReceiver.RefreshSlot(int slotIndex, ISlot slot)
    {
        slots[slotIndex] = slot;
        sale.isWatched = false;
        onSlotRefreshed?.Invoke(slotIndex);
    }

    /// <summary>
    /// Throws for a slot that is not an AvailableSlot, so check the type in slots before asking by
    /// index.
    /// </summary>
    private AvailableSlot.BaseCueOffer GetOffer(int slotIndex) => ((AvailableSlot)slots[slotIndex]).cueOffer;
}
