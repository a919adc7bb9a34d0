using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Offers.TimeOffers;
using Common.GameplayProtocols.Player.Prices;
using static Common.GameplayProtocols.Player.Offers.TimeOffers.ServerContext;

namespace Client.Player.Offers.TimeOffers;

/// <summary>Offers of several items, each bought by itself.</summary>
public interface IModel
{
    string[] activeKeys { get; }

    bool HasActiveOffers();
    DateTime GetActiveOfferExpirationTime(string offerKey);
    IReadOnlyDictionary<string, ActiveOffer.Item> GetActiveOfferItems(string offerKey);
    IClientGood[] GetActiveOfferRewards(string offerKey, string itemKey);
    bool IsActiveOfferWithIapPrice(string offerKey, string itemKey);
    IapClientPrice GetActiveOfferItemIapClientPrice(string offerKey, string itemKey);

    /// <summary>Among the offers that have ended too.</summary>
    bool TryFindOfferKeyByIapKey(string iapKey, out string resultOfferKey, out string resultItemKey);

    List<string> FindAfterClubWatchKeys();
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> ConsumeOfferItem(string offerKey, string itemKey, string? clientActionId);
    IAsyncOperation SetWatched(string offerKey);
}

public interface IEvents
{
    event Action<string>? onOfferActivated;
    event Action<string>? onOfferDeactivated;
    event Action<string, string>? onOfferItemConsumed;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onOfferActivated;
    public event Action<string>? onOfferDeactivated;
    public event Action<string, string>? onOfferItemConsumed;

    public string[] activeKeys => [.. state.activeOffers.Keys];

    public bool HasActiveOffers() => state.activeOffers.Count > 0;

    public DateTime GetActiveOfferExpirationTime(string offerKey) => state.activeOffers[offerKey].expirationUtc;

    public IReadOnlyDictionary<string, ActiveOffer.Item> GetActiveOfferItems(string offerKey) => state.activeOffers[offerKey].items;

    public IClientGood[] GetActiveOfferRewards(string offerKey, string itemKey) => GetItem(offerKey, itemKey).rewards;

    public bool IsActiveOfferWithIapPrice(string offerKey, string itemKey) => GetItem(offerKey, itemKey).price is IapClientPrice;

    public IapClientPrice GetActiveOfferItemIapClientPrice(string offerKey, string itemKey) => (IapClientPrice)GetItem(offerKey, itemKey).price;

    public bool TryFindOfferKeyByIapKey(string iapKey, out string resultOfferKey, out string resultItemKey)
    {
        var active = state.activeOffers.SelectMany(offer => offer.Value.items.Select(item => (offer.Key, item.Key, item.Value.price)));
        var inactive = state.inactiveOffers.SelectMany(offer => offer.Value.items.Select(item => (offer.Key, item.Key, item.Value.price)));
        (resultOfferKey, resultItemKey, var price) = active.Concat(inactive)
            .FirstOrDefault(item => (item.price as IapClientPrice)?.iapKey == iapKey, ("", "", price: null!));
        return price != null;
    }

    public List<string> FindAfterClubWatchKeys() =>
        [.. state.activeOffers.Where(offer => offer.Value.watchedState is { needAfterClubWatch: true }).Select(offer => offer.Key)];

    public IAsyncOperation<IAppliedGood[]> ConsumeOfferItem(string offerKey, string itemKey, string? clientActionId) =>
        _server.ConsumeOfferItem(offerKey, itemKey, clientActionId);

    public IAsyncOperation SetWatched(string offerKey) => _server.SetWatched(offerKey);

    void IClient.IReceiver.Activate(string offerKey, ActiveOffer offerContext)
    {
        state.activeOffers.Add(offerKey, offerContext);
        state.inactiveOffers.Remove(offerKey);
        onOfferActivated?.Invoke(offerKey);
    }

    void IClient.IReceiver.Deactivate(string offerKey, InactiveOffer offerContext) => End(offerKey, offerContext);

    void IClient.IReceiver.ConsumeActiveOfferItem(string offerKey, string itemKey)
    {
        GetItem(offerKey, itemKey).consumed = true;
        onOfferItemConsumed?.Invoke(offerKey, itemKey);
    }

    void IClient.IReceiver.ConsumeActiveOffer(string offerKey, InactiveOffer consumedOffer)
    {
        // first, so that what is bought leaves the shop even if the rest fails
        state.activeOffers.Remove(offerKey);
        End(offerKey, consumedOffer);
    }

    void IClient.IReceiver.ConsumeInactiveOffer(string offerKey, InactiveOffer consumedOffer) => state.inactiveOffers[offerKey] = consumedOffer;

    private ActiveOffer.Item GetItem(string offerKey, string itemKey) => state.activeOffers[offerKey].items[itemKey];

    private void End(string offerKey, InactiveOffer offer)
    {
        state.inactiveOffers.Add(offerKey, offer);
        state.activeOffers.Remove(offerKey);
        onOfferDeactivated?.Invoke(offerKey);
    }
}
