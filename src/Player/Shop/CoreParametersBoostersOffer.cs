/*
 * Tracks booster offers by key in two dictionaries, one for running offers and one for ended ones.
 * The server moves an offer between them through Activate and Deactivate, which raise an event
 * with the key once both dictionaries are up to date. Ended offers still count when
 * TryGetOfferKeyByIapKey matches a store key to an offer and a bundle, the pair that
 * ApplyOfferBundle takes.
 */
using Common.GameplayProtocols.Player.CoreParametersBoostersOffer;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using static Common.GameplayProtocols.Player.CoreParametersBoostersOffer.ServerContext;

namespace Client.Player.CoreParametersBoostersOffer;

/// <summary>Offers of boosters in bundles.</summary>
public interface IModel
{
    string[] activeKeys { get; }

    string[] GetUnwatchedOffersKeys();
    ActiveOffer GetActiveOfferServerContext(string offerKey);
    bool HasActiveOffers();
    bool IsOfferActive(string offerKey);

    /// <summary>Among the offers that have ended too.</summary>
    bool TryGetOfferKeyByIapKey(string iapKey, out string resultOfferKey, out string resultBundleKey);

    IapClientPrice GetActiveOfferBundleIapClientPrice(string offerKey, string bundleKey);
}

public interface IController
{
    void SetWatched(string offerKey);
    IAsyncOperation<IAppliedGood[]> ApplyOfferBundle(string offerKey, string bundleKey, string? clientActionId);
}

public interface IEvents
{
    event Action<string>? onActivated;
    event Action<string>? onDeactivated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onActivated;
    public event Action<string>? onDeactivated;

    /// <summary>
    /// Copies the keys on each read, so the array does not follow later changes and can be walked
    /// while offers come and go.
    /// </summary>
    public string[] activeKeys => [.. state.activeOffers.Keys];

    public string[] GetUnwatchedOffersKeys() => [.. state.activeOffers.Where(offer => !offer.Value.isWatched).Select(offer => offer.Key)];

    public ActiveOffer GetActiveOfferServerContext(string offerKey) => state.activeOffers[offerKey];

    public bool HasActiveOffers() => state.activeOffers.Count > 0;

    public bool IsOfferActive(string offerKey) => state.activeOffers.ContainsKey(offerKey);

    /// <summary>
    /// Searches running offers first, so they win if a key occurs in both dictionaries. With no
    /// match the default tuple gives two empty strings and a null price, and that null is what
    /// makes the result false.
    /// </summary>
    public bool TryGetOfferKeyByIapKey(string iapKey, out string resultOfferKey, out string resultBundleKey)
    {
        var active = state.activeOffers.SelectMany(offer => offer.Value.bundles.Select(bundle => (offer.Key, bundle.Key, bundle.Value.iapPrice)));
        var inactive = state.inactiveOffers.SelectMany(offer => offer.Value.bundles.Select(bundle => (offer.Key, bundle.Key, bundle.Value.iapPrice)));
        (resultOfferKey, resultBundleKey, var price) = active.Concat(inactive).FirstOrDefault(bundle => bundle.iapPrice.iapKey == iapKey, ("", "", iapPrice: null!));
        return price != null;
    }

    /// <summary>
    /// Finds running offers only; an ended offer or an unknown bundle key throws.
    /// </summary>
    public IapClientPrice GetActiveOfferBundleIapClientPrice(string offerKey, string bundleKey) => state.activeOffers[offerKey].bundles[bundleKey].iapPrice;

    /// <summary>
    /// Only tells the server. GetUnwatchedOffersKeys goes on returning the key until the server's
    /// own SetWatched call sets the flag.
    /// </summary>
    public void SetWatched(string offerKey) => _server.SetWatched(offerKey);

    public IAsyncOperation<IAppliedGood[]> ApplyOfferBundle(string offerKey, string bundleKey, string? clientActionId) =>
        _server.ApplyOfferBundle(offerKey, bundleKey, clientActionId);

    /// <summary>
    /// Add throws if the key is already running, and then neither the removal nor the event
    /// happens. Remove does nothing for an offer that was not among the ended ones.
    /// </summary>
    void IClient.IReceiver.Activate(string offerKey, ActiveOffer offerContext)
    {
        state.activeOffers.Add(offerKey, offerContext);
        state.inactiveOffers.Remove(offerKey);
        onActivated?.Invoke(offerKey);
    }

    void IClient.IReceiver.Deactivate(string offerKey, InactiveOffer offerContext)
    {
        state.inactiveOffers.Add(offerKey, offerContext);
        state.activeOffers.Remove(offerKey);
        onDeactivated?.Invoke(offerKey);
    }

    void IClient.IReceiver.SetWatched(string offerKey) => state.activeOffers[offerKey].isWatched = true;
}
