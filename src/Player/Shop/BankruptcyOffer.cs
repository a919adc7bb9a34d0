/*
 * Keeps the one bankruptcy offer and tells listeners when its stage changes. The stage is the
 * runtime type of state.offer: the flags test that type and most other properties cast to it, so a
 * value can be read only in a fitting stage. Requests just go to the server, and its calls to the
 * IReceiver methods store the new offer through Set, which then raises the events.
 */
using Common.GameplayProtocols.Player.BankruptcyOffer;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.BankruptcyOffer.ServerContext;

namespace Client.Player.BankruptcyOffer;

/// <summary>Chips for a player who has run out. The offer waits until it is first shown, and runs from then on.</summary>
public interface IModel
{
    bool isActive { get; }
    DateTime expirationUtc { get; }
    IClientGood[] rewards { get; }
    string iapKey { get; }
    int payabilityTier { get; }
    int clubIndex { get; }

    /// <summary>A paid key may belong to it, also when it has ended.</summary>
    bool isConsumable { get; }

    bool needShow { get; }
    TimeSpan duration { get; }
    string showKey { get; }

    bool HasIapKey(string iapKey);
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ApplyGoods(string iapKey, string? clientActionId);
    IAsyncOperation SetShown();
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onDeactivated;
    event Action? onNeedShowChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActivated;
    public event Action? onDeactivated;
    public event Action? onNeedShowChanged;

    public bool isActive => state.offer is ActiveOffer;
    public bool needShow => state.offer is FirstWatchOffer;
    public bool isConsumable => state.offer is ConsumableOffer;
    /// <summary>
    /// Needs isActive, as duration needs needShow; in another stage the cast throws, and with no
    /// offer the read does.
    /// </summary>
    public DateTime expirationUtc => ((ActiveOffer)state.offer!).expirationUtc;
    public TimeSpan duration => ((FirstWatchOffer)state.offer!).duration;
    public IClientGood[] rewards => available.rewards;
    public string iapKey => available.iapKey;
    public int payabilityTier => available.payabilityTier;
    public int clubIndex => available.clubIndex;
    public string showKey => state.offer!.showKey;

    private AvailableOffer available => (AvailableOffer)state.offer!;

    /// <summary>
    /// Looks through all the keys held by the offer, not just the current iapKey, which the
    /// parameter hides here.
    /// </summary>
    public bool HasIapKey(string iapKey) => state.offer is ConsumableOffer offer && offer.iapKeys.Contains(iapKey);

    public IAsyncOperation<IAppliedGood[]> ApplyGoods(string iapKey, string? clientActionId) => _server.ApplyGoods(iapKey, clientActionId);

    public IAsyncOperation SetShown() => _server.SetShown();

    /// <summary>
    /// The joined delegates run in order, onActivated first, and either may be null. The second is
    /// there because activation also ends needShow.
    /// </summary>
    void IClient.IReceiver.ActivateOffer(ActiveOffer offerContext) => Set(offerContext, onActivated + onNeedShowChanged);

    /// <summary>
    /// isActive is evaluated before Set stores the new offer. Read afterwards it would see the
    /// inactive one, and onDeactivated would not be raised.
    /// </summary>
    void IClient.IReceiver.DeactivateOffer(InactiveOffer newContext) => Set(newContext, isActive ? onDeactivated : null);

    void IClient.IReceiver.SetNeedShow(FirstWatchOffer firstWatchOffer) => Set(firstWatchOffer, onNeedShowChanged);

    void IClient.IReceiver.DiscardNeedShow(BaseOffer newContext) => Set(newContext, onNeedShowChanged);

    private void Set(BaseOffer offer, Action? listeners)
    {
        state.offer = offer;
        listeners?.Invoke();
    }
}
