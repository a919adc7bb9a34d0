using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.LastChance;

namespace LocalServer.Features;

/// <summary>The pass rewards that a player reached without the pass are offered once after the season. The client closes the offer before it pays.</summary>
public sealed class LastChance(SeasonsConfig config) : Feature<LastChance.State>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.lastChance = new() { lastChance = state.offer == null ? null : Describe(state.offer) };

    public override void CatchUp()
    {
        if (!(state.offer?.recallUtc <= now))
            return;
        state.offer = null;
        client.Recall();
    }

    public void SetWatched(string seasonKey)
    {
        if (state.offer?.seasonKey != seasonKey)
            throw new WrongSeasonException();
        state.offer = null;
        client.SetWatched();
    }

    /// <summary>A paid key is always honoured; without an offer ever made, with the least that one holds.</summary>
    public IAppliedGood[] ApplyPurchase()
    {
        Get<Economy>().Charge(config.lastChance.price);
        if (state.offer is { } offer)
            SetWatched(offer.seasonKey);
        return Get<Economy>().Grant(state.goods ?? Get<Seasons>().GetLastingPassGoods(0, config.lastChance.fromStage + 1), state.clubIndex);
    }

    internal void Offer(string seasonKey, DateTime seasonFinishUtc, IGoodConfig[] goods)
    {
        var offer = new OpenOffer(seasonKey, seasonFinishUtc + config.lastChance.life);
        if (offer.recallUtc <= now)
            return;
        state = new() { offer = offer, goods = goods, clubIndex = Get<Clubs>().maxUnlockedClubIndex };
        client.Add(Describe(offer));
    }

    private ServerContext.LastChance Describe(OpenOffer offer) =>
        new() { seasonKey = offer.seasonKey, goods = ClientsGoodsMerger.Squash(Get<Economy>().Describe(state.goods!, state.clubIndex)) };

    public sealed record OpenOffer(string seasonKey, DateTime recallUtc);

    public sealed class State
    {
        public OpenOffer? offer;

        /// <summary>Of the latest offer, open or not.</summary>
        public IGoodConfig[]? goods;

        public int clubIndex;
    }
}
