using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.StarterPack;
using static Common.GameplayProtocols.Player.StarterPack.ServerContext;

namespace LocalServer.Features;

/// <summary>Offered once to each player.</summary>
public sealed class StarterPack(StarterPack.Config config) : SingleOffer("starter_pack", config.duration), IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.starterPack = new() { offer = Describe() };

    public override void CatchUp()
    {
        state.isDue = state.phase == Phase.Off && !hasEverRun && matchesFinished >= config.startsAfterMatches;
        base.CatchUp();
    }

    public void SetWatched() => StartClock();

    public IAppliedGood[] ApplyGoods(string? clientActionId)
    {
        var goods = Sell(config.iapKey, config.goods);
        state.wasBought = true;
        if (state.phase == Phase.Off)
            Announce();
        EndByPurchase();
        return goods;
    }

    protected override void Announce()
    {
        var offer = Describe();
        if (offer is FirstWatchOffer waiting)
            client.SetFirstWatchOffer(waiting);
        else if (offer is ActiveOffer running)
            client.SetActiveOffer(running);
        else
            client.DisableOffer(offer);
    }

    private BaseOffer Describe() => state.phase switch
    {
        Phase.Waiting => new FirstWatchOffer { showKey = showKey, iapKey = config.iapKey, rewards = economy.Describe(config.goods), duration = duration },
        Phase.Running => new ActiveOffer { showKey = showKey, iapKey = config.iapKey, rewards = economy.Describe(config.goods), expirationUtc = state.endUtc },
        _ when hasEverRun && !state.wasBought => new ExpiredOffer { showKey = showKey, iapKey = config.iapKey },
        _ => new InactiveOffer { showKey = showKey }
    };

    [ContentFile("Server/Shop/StarterPack")]
    public sealed record Config(int startsAfterMatches, TimeSpan duration, string iapKey, IGoodConfig[] goods) : IChecked
    {
        public void Check(Content content) => content.Get<Products>().Require([iapKey]);
    }
}
