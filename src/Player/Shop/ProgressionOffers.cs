using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.ProgressionOffers;
using static Common.GameplayProtocols.Player.ProgressionOffers.ServerContext;

namespace Client.Player.ProgressionOffers;

/// <summary>Offers around one cue each.</summary>
public interface IModel
{
    string[] GetUnwatchedOfferKeys();
    string[] GetActiveOfferKeys();
    bool IsOfferActive(string offerKey);
    string GetOfferIapKey(string offerKey);

    /// <summary>Among the offers that have expired too.</summary>
    string? FindOfferKeyByIapKey(string iapKey);

    DateTime GetExpirationUtc(string offerKey);
    CueClientGood GetCueClientGood(string offerKey);
    IClientGood[] GetAdditionalClientGoods(string offerKey);
}

public interface IController
{
    /// <summary>Counts at once, without waiting for the server.</summary>
    void SetWatched(string offerKey);

    IAsyncOperation<IAppliedGood[]> ApplyGoods(string offerKey, string? clientActionId);
}

public interface IEvents
{
    event Action<string>? onOfferActivated;

    /// <summary>Also tells whether the offer was still open.</summary>
    event Action<string, bool>? onOfferConsumed;

    event Action<string>? onOfferExpired;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string>? onOfferActivated;
    public event Action<string, bool>? onOfferConsumed;
    public event Action<string>? onOfferExpired;

    public string[] GetUnwatchedOfferKeys() => [.. state.activeOffers.Where(offer => !offer.Value.isWatched).Select(offer => offer.Key)];

    public string[] GetActiveOfferKeys() => [.. state.activeOffers.Keys];

    public bool IsOfferActive(string offerKey) => state.activeOffers.ContainsKey(offerKey);

    public string GetOfferIapKey(string offerKey) => state.activeOffers[offerKey].iapKey;

    public string? FindOfferKeyByIapKey(string iapKey) =>
        state.activeOffers.FirstOrDefault(offer => offer.Value.iapKey == iapKey).Key ?? state.expiredOffers.FirstOrDefault(offer => offer.Value.iapKey == iapKey).Key;

    public DateTime GetExpirationUtc(string offerKey) => state.activeOffers[offerKey].expirationUtc;

    public CueClientGood GetCueClientGood(string offerKey) => state.activeOffers[offerKey].primaryReward;

    public IClientGood[] GetAdditionalClientGoods(string offerKey) => state.activeOffers[offerKey].additionalRewards;

    public void SetWatched(string offerKey)
    {
        state.activeOffers[offerKey].isWatched = true;
        _server.SetWatched(offerKey);
    }

    public IAsyncOperation<IAppliedGood[]> ApplyGoods(string offerKey, string? clientActionId) => _server.ApplyConsumedGoods(offerKey, clientActionId);

    void IClient.IReceiver.ActivateOffer(string offerKey, Offer offerContext)
    {
        state.activeOffers.Add(offerKey, offerContext);
        onOfferActivated?.Invoke(offerKey);
    }

    void IClient.IReceiver.ConsumeOffer(string offerKey)
    {
        var isActiveStateChanged = state.activeOffers.Remove(offerKey);
        if (!isActiveStateChanged)
            state.expiredOffers.Remove(offerKey);
        onOfferConsumed?.Invoke(offerKey, isActiveStateChanged);
    }

    void IClient.IReceiver.AddExpiredOffer(string offerKey, ExpiredOffer expiredOfferContext)
    {
        state.activeOffers.Remove(offerKey);
        state.expiredOffers.Add(offerKey, expiredOfferContext);
        onOfferExpired?.Invoke(offerKey);
    }
}
