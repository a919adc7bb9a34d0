using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.ProgressionOffers;

namespace LocalServer.Features;

/// <summary>A premium cue, offered when its club opens, and again some time after it was missed.</summary>
public sealed class ProgressionOffers(ProgressionOffers.Config config) : Offer<Dictionary<string, ProgressionOffers.Run>>, IServes<IServer>, IOffer
{
    public enum Phase
    {
        Open,
        Expired,
        Bought,
    }

    public IEnumerable<string> seenOfferKeys => KeysIn(Phase.Open).Where(key => state[key].isWatched);

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.progressionOffers = new()
    {
        activeOffers = KeysIn(Phase.Open).ToDictionary(key => key, Describe),
        expiredOffers = KeysIn(Phase.Expired).ToDictionary(key => key, DescribeExpired)
    };

    public override void CatchUp()
    {
        foreach (var key in KeysIn(Phase.Open).Where(key => GetEnd(state[key].endUtc, config.duration) <= now).ToArray())
        {
            state[key].phase = Phase.Expired;
            client.AddExpiredOffer(key, DescribeExpired(key));
        }

        if (!mayStart)
            return;
        var missed = KeysIn(Phase.Expired).FirstOrDefault(key => IsUseful(key) && GetEnd(state[key].endUtc + config.pause, config.duration + config.pause) <= now);
        if (missed != null && !KeysIn(Phase.Open).Any())
        {
            // the client can't take an offer that it still holds as expired
            client.ConsumeOffer(missed);
            state.Remove(missed);
        }
        foreach (var (key, terms) in config.offers)
        {
            if (terms.clubIndex <= highestClubIndex && IsUseful(key) && state.TryAdd(key, new() { endUtc = now + config.duration }))
                client.ActivateOffer(key, Describe(key));
        }
    }

    public void SetWatched(string offerKey)
    {
        state.GetValueOrDefault(offerKey)?.isWatched = true;
        Get<OffersToShow>().Rest();
    }

    public IAppliedGood[] ApplyConsumedGoods(string offerKey, string? clientActionId)
    {
        Require(config.offers.TryGetValue(offerKey, out var terms));
        var goods = Sell(terms.iapKey, [terms.cue, .. terms.goods], terms.clubIndex);
        state[offerKey] = new() { phase = Phase.Bought };
        client.ConsumeOffer(offerKey);
        return goods;
    }

    private IEnumerable<string> KeysIn(Phase phase) => config.offers.Keys.Where(key => state.GetValueOrDefault(key)?.phase == phase);

    private bool IsUseful(string key) => Get<Cues>().GetMissingCards(config.offers[key].cue.cueKey) > 0;

    private ServerContext.Offer Describe(string key) => new()
    {
        expirationUtc = state[key].endUtc,
        isWatched = state[key].isWatched,
        iapKey = config.offers[key].iapKey,
        primaryReward = (CueClientGood)economy.Describe(config.offers[key].cue),
        additionalRewards = economy.Describe(config.offers[key].goods, config.offers[key].clubIndex)
    };

    private ServerContext.ExpiredOffer DescribeExpired(string key) => new() { iapKey = config.offers[key].iapKey };

    public sealed class Run
    {
        public Phase phase;
        public DateTime endUtc;
        public bool isWatched;
    }

    public sealed record Terms(int clubIndex, string iapKey, CueGoodConfig cue, IGoodConfig[] goods);

    [ContentFile("Server/Shop/ProgressionOffers")]
    public sealed record Config(TimeSpan duration, TimeSpan pause, Dictionary<string, Terms> offers) : IChecked
    {
        public void Check(Content content)
        {
            content.Get<Products>().Require(offers.Values.Select(offer => offer.iapKey));
            Content.Require(
                offers.Values.SelectMany(offer => offer.goods)
                    .All(good => good is SoftCurrencyGoodConfig or HardCurrencyGoodConfig or AvatarGoodConfig or CueGoodConfig or LootBoxPackGoodConfig),
                "further goods are chips, gems, avatars, cues or packs of boxes");
        }
    }
}
