/*
 * Keeps the one gem offer and announces its stages. The server calls SetFirstWatchOffer,
 * ActivateOffer and DeactivateOffer, and each stores a new object, whose type is the stage, and
 * raises one event. The flags test that type, and most other properties cast to it, so check the
 * flag before reading a value. SetWatched and ApplyReward only send requests.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.HardOffer;
using static Common.GameplayProtocols.Player.HardOffer.ServerContext;

namespace Client.Player.HardOffer;

/// <summary>Gems at a discount. The offer waits until it is first seen, and runs from then on.</summary>
public interface IModel
{
    bool isActive { get; }
    DateTime expirationUtc { get; }
    HardCurrencyClientGood reward { get; }
    int tier { get; }
    string iapKey { get; }

    /// <summary>A paid key may belong to it, also when it has ended.</summary>
    bool isConsumable { get; }

    bool isFirstWatch { get; }
    TimeSpan duration { get; }
    string showKey { get; }

    bool HasIapKey(string iapKey);
}

public interface IController
{
    IAsyncOperation<HardCurrencyAppliedGood> ApplyReward(string iapKey, string? clientActionId);
    IAsyncOperation SetWatched();
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onDeactivated;
    event Action? onFirstWatchActivated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActivated;
    public event Action? onDeactivated;
    public event Action? onFirstWatchActivated;

    public bool isActive => state.offer is ActiveOffer;
    public bool isFirstWatch => state.offer is FirstWatchOffer;
    public bool isConsumable => state.offer is ConsumableOffer;
    /// <summary>
    /// isActive must be true or the cast throws; duration needs isFirstWatch in the same way.
    /// </summary>
    public DateTime expirationUtc => ((ActiveOffer)state.offer!).expirationUtc;
    public TimeSpan duration => ((FirstWatchOffer)state.offer!).duration;
    public HardCurrencyClientGood reward => available.reward;
    public int tier => available.tier;
    public string iapKey => available.iapKey;
    public string showKey => state.offer!.showKey;

    /// <summary>
    /// Shared by reward, tier and iapKey. The cast fails on an offer that is not an AvailableOffer,
    /// and with none stored the read that follows fails.
    /// </summary>
    private AvailableOffer available => (AvailableOffer)state.offer!;

    /// <summary>
    /// A missing offer gives false through the type test, so no check is needed before the call. A
    /// match in iapKeys counts even if it is not the current iapKey.
    /// </summary>
    public bool HasIapKey(string iapKey) => state.offer is ConsumableOffer offer && offer.iapKeys.Contains(iapKey);

    public IAsyncOperation<HardCurrencyAppliedGood> ApplyReward(string iapKey, string? clientActionId) => _server.ApplyGoods(iapKey, clientActionId);

    public IAsyncOperation SetWatched() => _server.SetWatched();

    void IClient.IReceiver.SetFirstWatchOffer(FirstWatchOffer offerContext) => Set(offerContext, onFirstWatchActivated);

    void IClient.IReceiver.ActivateOffer(ActiveOffer offerContext) => Set(offerContext, onActivated);

    void IClient.IReceiver.DeactivateOffer(InactiveOffer newContext) => Set(newContext, onDeactivated);

    /// <summary>
    /// Stores first and calls afterwards, so a listener of onDeactivated already finds isActive
    /// false and must not read expirationUtc.
    /// </summary>
    private void Set(BaseOffer offer, Action? listeners)
    {
        state.offer = offer;
        listeners?.Invoke();
    }
}
