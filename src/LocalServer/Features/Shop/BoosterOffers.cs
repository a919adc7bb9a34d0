using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.CoreParametersBoostersOffer;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.CoreParametersBoostersOffer.ServerContext;

namespace LocalServer.Features;

/// <summary>Boosters with a box, in bundles of which the player may buy one.</summary>
public sealed class BoosterOffers(BoosterOffers.Config config)
    : CalendarOffers(config.offers.ToDictionary(offer => offer.Key, offer => offer.Value.days)), IServes<IServer>
{
    protected override bool isUnlocked => Get<Boosters>().state.isSlotOpen;

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.coreParametersBoostersOffer = new()
    {
        activeOffers = activeKeys.ToDictionary(key => key, Describe),
        inactiveOffers = endedKeys.ToDictionary(key => key, DescribeEnded)
    };

    public void SetWatched(string offerKey)
    {
        if (!IsActive(offerKey))
            throw new OfferIsNotActiveSoftProtocolException();
        state[offerKey].isWatched = true;
        Get<OffersToShow>().Rest();
        client.SetWatched(offerKey);
    }

    public IAppliedGood[] ApplyOfferBundle(string offerKey, string bundleKey, string? clientActionId)
    {
        var bundle = config.offers.GetValueOrDefault(offerKey)?.bundles.GetValueOrDefault(bundleKey);
        Require(bundle != null);
        var goods = Sell(bundle.iapKey, [bundle.boosters, bundle.box], state.GetValueOrDefault(offerKey)?.clubIndex);
        if (IsActive(offerKey))
            End(offerKey);
        return goods;
    }

    protected override void AnnounceStart(string key) => client.Activate(key, Describe(key));

    protected override void AnnounceEnd(string key) => client.Deactivate(key, DescribeEnded(key));

    private ActiveOffer Describe(string key) => new()
    {
        expirationUtc = state[key].endUtc,
        isWatched = state[key].isWatched,
        bundles = config.offers[key].bundles.ToDictionary(bundle => bundle.Key, bundle => new ActiveOffer.Bundle
        {
            primaryClientGood = (CoreParametersBoosterClientGood)economy.Describe(bundle.Value.boosters),
            lootBoxClientGood = (LootBoxClientGood)economy.Describe(bundle.Value.box, state[key].clubIndex),
            iapPrice = new() { iapKey = bundle.Value.iapKey }
        })
    };

    private InactiveOffer DescribeEnded(string key) => new()
    {
        bundles = config.offers[key].bundles.ToDictionary(bundle => bundle.Key, bundle => new InactiveOffer.Bundle { iapPrice = new() { iapKey = bundle.Value.iapKey } })
    };

    public sealed record Bundle(string iapKey, CoreParametersBoosterGoodConfig boosters, LootBoxGoodConfig box);

    public sealed record Terms(Days days, Dictionary<string, Bundle> bundles);

    [ContentFile("Server/Shop/BoosterOffers")]
    public sealed record Config(Dictionary<string, Terms> offers) : IChecked
    {
        public void Check(Content content) => content.Get<Products>().Require(offers.Values.SelectMany(offer => offer.bundles.Values).Select(bundle => bundle.iapKey));
    }
}
