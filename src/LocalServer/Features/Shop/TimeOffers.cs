using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Offers.TimeOffers;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.Serialization;
using static Common.GameplayProtocols.Player.Offers.TimeOffers.ServerContext;

namespace LocalServer.Features;

/// <summary>Offers of several items. One ends early when all its items have been bought.</summary>
[StoredAs("TimedOffers")]
public sealed class TimeOffers(TimeOffers.Config config)
    : CalendarOffers(config.offers.ToDictionary(offer => offer.Key, offer => offer.Value.days)), IServes<IServer>
{
    protected override bool isUnlocked => matchesFinished >= config.startAfterMatches;

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.timeOffers = new()
    {
        activeOffers = activeKeys.ToDictionary(key => key, Describe),
        inactiveOffers = endedKeys.ToDictionary(key => key, DescribeEnded)
    };

    public void SetWatched(string offerKey)
    {
        if (!IsActive(offerKey))
            throw new SetWatchedFailedSoftProtocolException();
        state[offerKey].isWatched = true;
        Get<OffersToShow>().Rest();
    }

    public IAppliedGood[] ConsumeOfferItem(string offerKey, string itemKey, string? clientActionId)
    {
        var item = config.offers.GetValueOrDefault(offerKey)?.items.GetValueOrDefault(itemKey);
        Require(item != null);
        var run = state.GetValueOrDefault(offerKey);
        var clubIndex = run?.clubIndex ?? highestClubIndex;
        var goods = Sell(item.iapKey, GetGoods(item, clubIndex), clubIndex);
        if (run is { isActive: true })
            CountPurchase(offerKey, itemKey, run);
        else if (run != null)
            client.ConsumeInactiveOffer(offerKey, DescribeEnded(offerKey));
        return goods;
    }

    protected override void AnnounceStart(string key) => client.Activate(key, Describe(key));

    protected override void AnnounceEnd(string key) => client.Deactivate(key, DescribeEnded(key));

    private void CountPurchase(string offerKey, string itemKey, OfferRun run)
    {
        run.boughtItems.Add(itemKey);
        client.ConsumeActiveOfferItem(offerKey, itemKey);
        run.isActive = !run.boughtItems.IsSupersetOf(config.offers[offerKey].items.Keys);
        if (!run.isActive)
            client.ConsumeActiveOffer(offerKey, DescribeEnded(offerKey));
    }

    private IGoodConfig[] GetGoods(Item item, int clubIndex) => Array.ConvertAll(
        item.goods,
        good => good is SoftCurrencyGoodConfig chips ? new SoftCurrencyGoodConfig(Get<SoftCurrencyBuyerHardSlots>().Grow(chips.amount, clubIndex)) : good);

    private ActiveOffer Describe(string key) => new()
    {
        expirationUtc = state[key].endUtc,
        watchedState = new() { needAfterClubWatch = !state[key].isWatched },
        items = config.offers[key].items.ToDictionary(item => item.Key, item => new ActiveOffer.Item
        {
            price = new IapClientPrice { iapKey = item.Value.iapKey },
            rewards = economy.Describe(GetGoods(item.Value, state[key].clubIndex), state[key].clubIndex),
            consumed = state[key].boughtItems.Contains(item.Key)
        })
    };

    private InactiveOffer DescribeEnded(string key) => new()
    {
        items = config.offers[key].items.ToDictionary(item => item.Key, item => new InactiveOffer.Item { price = new IapClientPrice { iapKey = item.Value.iapKey } })
    };

    public sealed record Item(string iapKey, IGoodConfig[] goods);

    public sealed record Terms(Days days, Dictionary<string, Item> items);

    [ContentFile("Server/Shop/TimeOffers")]
    public sealed record Config(int startAfterMatches, Dictionary<string, Terms> offers) : IChecked
    {
        public void Check(Content content) => content.Get<Products>().Require(offers.Values.SelectMany(offer => offer.items.Values).Select(item => item.iapKey));
    }
}
