using Common.GameplayProtocols.Player.BankruptcyOffer;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.BankruptcyOffer.ServerContext;
using ClubLimits = Common.GameplayConfigs.Player.Clubs.ConfigModel;
using Matrix = Common.GameplayConfigs.Player.BankruptcyOffer.ConfigModel;

namespace LocalServer.Features;

/// <summary>Chips for a player whom a lost match leaves with next to none.</summary>
public sealed class BankruptcyOffer(BankruptcyOffer.Config config, ClubLimits limits)
    : SingleOffer("bankruptcy_offer", config.duration), IServes<IServer>
{
    private readonly Matrix _offers = new(config, limits);

    public int payabilityTier => _offers.GetPayabilityTier((float)Get<IapCurrency>().state.revenue);

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private bool hasRunOut => Get<Chips>().amount < _offers.clubMatchBetsCountThreshold * Get<Clubs>().highestFee;
    private Matrix.Offer current => _offers.GetOffer(state.tier, state.clubIndex);

    public override void Fill(Snapshot snapshot) => snapshot.bankruptcyOffer = new() { offer = Describe() };

    public override void CatchUp()
    {
        state.isDue &= hasRunOut;
        if (state.phase == Phase.Waiting && !hasRunOut)
        {
            state.phase = Phase.Off;
            client.DiscardNeedShow(Describe());
        }
        base.CatchUp();
    }

    public override void On(ClubMatchSettled happened)
    {
        state.isDue |= !happened.settlement.report.isWon && HasRested(_offers.cooldown) && highestClubIndex >= _offers.unlockClubIndex;
        CatchUp();
    }

    public void SetShown()
    {
        if (state.phase == Phase.Waiting)
            state.promisedClubs[current.price.iapKey] = state.clubIndex;
        StartClock();
    }

    public IAppliedGood[] ApplyGoods(string iapKey, string? clientActionId)
    {
        Require(_offers.GetAllIapKeys().Contains(iapKey));
        var goods = Sell(iapKey, [_offers.GetOffer(iapKey, state.promisedClubs.GetValueOrDefault(iapKey, state.clubIndex)).good]);
        EndByPurchase();
        return goods;
    }

    protected override void Announce()
    {
        var offer = Describe();
        if (offer is FirstWatchOffer waiting)
            client.SetNeedShow(waiting);
        else if (offer is ActiveOffer running)
            client.ActivateOffer(running);
        else
            client.DeactivateOffer((InactiveOffer)offer);
    }

    private BaseOffer Describe()
    {
        var keys = _offers.GetAllIapKeys();
        if (state.phase == Phase.Off)
            return hasEverRun ? new InactiveOffer { showKey = showKey, iapKeys = keys } : new LockedOffer { showKey = showKey };
        var (iapKey, rewards) = (current.price.iapKey, economy.Describe([current.good]));
        AvailableOffer offer = state.phase == Phase.Waiting
            ? new FirstWatchOffer { showKey = showKey, iapKeys = keys, iapKey = iapKey, rewards = rewards, duration = duration }
            : new ActiveOffer { showKey = showKey, iapKeys = keys, iapKey = iapKey, rewards = rewards, expirationUtc = state.endUtc };
        (offer.payabilityTier, offer.clubIndex) = (state.tier, state.clubIndex);
        return offer;
    }

    [ContentFile("Player/Shop/Offers/BankruptcyOffer")]
    public sealed class Config : Common.GameplayConfigs.Player.BankruptcyOffer.Config, IChecked
    {
        public void Check(Content content) => content.Get<Products>().Require(new Matrix(this, content.Get<ClubLimits>()).GetAllIapKeys());
    }
}
