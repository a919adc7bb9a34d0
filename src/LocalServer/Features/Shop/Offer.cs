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

/// <summary>At a login shows offers again that the player has seen, unless an offer has come by itself that day.</summary>
[StoredAs("OfferReminder")]
public sealed class OffersToShow : Feature<OffersToShow.State>, IServes<IServer>
{
    private const int MaxOffers = 2;

    /// <summary>The most pressing first.</summary>
    private IOffer[] offers =>
        [Get<BankruptcyOffer>(), Get<HardOffer>(), Get<ProgressionOffers>(), Get<StarterPack>(), Get<BoosterOffers>(), Get<TimeOffers>()];

    public override void OnLogin()
    {
        if (state.lastUtc.Date == now.Date)
            return;
        state.keys = [.. offers.SelectMany(offer => offer.seenOfferKeys).Take(MaxOffers)];
        if (state.keys.Count > 0)
            state.lastUtc = now;
    }

    public override void Fill(Snapshot snapshot) => snapshot.offersToShow = Describe();

    /// <summary>A new offer has come by itself.</summary>
    internal void Rest() => state.lastUtc = now;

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
