using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.HardOffer;
using QuarnMobile.Serialization;
using static Common.GameplayProtocols.Player.HardOffer.ServerContext;

namespace LocalServer.Features;

/// <summary>Cheap gems for a player who ends a match with hardly any.</summary>
[StoredAs("GemOffer")]
public sealed class HardOffer(HardOffer.Config config) : SingleOffer("hard_offer", config.duration), IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.hardOffer = new() { offer = Describe() };

    public override void On(ClubMatchSettled happened)
    {
        state.isDue = HasRested(config.pause) && highestClubIndex >= config.fromClubIndex && Get<Gems>().amount < config.belowGems;
        CatchUp();
    }

    public void SetWatched() => StartClock();

    public HardCurrencyAppliedGood ApplyGoods(string iapKey, string? clientActionId)
    {
        var pack = Array.Find(config.tiers, tier => tier.iapKey == iapKey);
        Require(pack != null);
        var gems = (HardCurrencyAppliedGood)Sell(iapKey, [new HardCurrencyGoodConfig(pack.gems)]).Single();
        EndByPurchase();
        return gems;
    }

    protected override void Announce()
    {
        var offer = Describe();
        if (offer is FirstWatchOffer waiting)
            client.SetFirstWatchOffer(waiting);
        else if (offer is ActiveOffer running)
            client.ActivateOffer(running);
        else
            client.DeactivateOffer((InactiveOffer)offer);
    }

    private BaseOffer Describe()
    {
        var (iapKey, gems) = config.tiers[state.tier];
        var (keys, reward) = (Array.ConvertAll(config.tiers, tier => tier.iapKey), new HardCurrencyClientGood { amount = gems });
        return state.phase switch
        {
            Phase.Waiting => new FirstWatchOffer { showKey = showKey, iapKeys = keys, iapKey = iapKey, reward = reward, tier = state.tier, duration = duration },
            Phase.Running => new ActiveOffer { showKey = showKey, iapKeys = keys, iapKey = iapKey, reward = reward, tier = state.tier, expirationUtc = state.endUtc },
            _ when hasEverRun => new InactiveOffer { showKey = showKey, iapKeys = keys },
            _ => new LockedOffer { showKey = showKey }
        };
    }

    /// <param name="tiers">By the player's revenue, as the bankruptcy offer divides it.</param>
    [ContentFile("Server/Shop/HardOffer")]
    public sealed record Config(int fromClubIndex, long belowGems, TimeSpan duration, TimeSpan pause, HardCurrencyBuyer.Pack[] tiers) : IChecked
    {
        public void Check(Content content)
        {
            content.Get<Products>().Require(tiers.Select(tier => tier.iapKey));
            Content.Require(tiers.Length == content.Get<BankruptcyOffer.Config>().payabilityTiers.Length + 1, "each tier of revenue has an offer");
        }
    }
}
