using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.OffersToShow;
using QuarnMobile.Serialization;

namespace LocalServer.Features;

/// <summary>An offer that falls due while offers are held back starts afterwards.</summary>
public interface IOffer
{
    /// <summary>Of the running offers that the player has seen.</summary>
    IEnumerable<string> seenOfferKeys { get; }
}

/// <summary>Something for real money that comes and goes. A key that was paid for it is honoured even after its end.</summary>
public abstract class Offer<TState> : Feature<TState>, IHears<ClubMatchSettled>, IHears<ClubUnlocked> where TState : class
{
    protected bool mayStart => !account.All<IHoldsBack<IOffer>>().Any(feature => feature.isHoldingBack);
    protected int matchesFinished => Get<ClubMatches>().matchesFinished;
    protected int highestClubIndex => Get<Clubs>().maxUnlockedClubIndex;
    protected Economy economy => Get<Economy>();

    public virtual void On(ClubMatchSettled happened) => CatchUp();

    public void On(ClubUnlocked happened) => CatchUp();

    protected IAppliedGood[] Sell(string iapKey, IGoodConfig[] goods, int? clubIndex = null)
    {
        economy.Charge(new IapPriceConfig(iapKey));
        return economy.Grant(goods, clubIndex);
    }
}

/// <summary>At a login, at most once a day, shows offers again that the player has seen.</summary>
[StoredAs("OfferReminder")]
public sealed class OffersToShow : Feature<OffersToShow.State>, IServes<IServer>
{
    private const int MaxOffers = 2;

    public override void OnLogin()
    {
        if (state.lastUtc.AddDays(1) > now)
            return;
        state.keys = [.. account.All<IOffer>().SelectMany(offers => offers.seenOfferKeys).Take(MaxOffers)];
        if (state.keys.Count > 0)
            state.lastUtc = now;
    }

    public override void Fill(Snapshot snapshot) => snapshot.offersToShow = Describe();

    /// <summary>Pushes nothing: the client would queue a further sequence for each active state.</summary>
    public void SetOfferWatched(string offerKey) => state.keys.Remove(offerKey);

    public void SetWatched()
    {
        state.keys.Clear();
        Push<IClient.IReceiver>().ResetContext(Describe());
    }

    private ServerContext Describe() => new() { state = state.keys.Count > 0 ? new ActiveState { offerKeys = [.. state.keys] } : new InactiveState() };

    public sealed class State
    {
        public List<string> keys = [];
        public DateTime lastUtc;
    }
}
