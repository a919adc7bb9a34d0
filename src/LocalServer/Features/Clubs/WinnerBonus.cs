/*
 * Offers half the club's fee after a won match, paid for with the token of a watched ad. Offer
 * stores the chips and activates the client; Apply charges the token and grants them, and Reject
 * withdraws the offer. A login or a new match drops an open offer whose ad can't be paid yet. A
 * login also keeps the amount in lapsedChips, from which a token that arrives late can revive it.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.AdsWinnerSoftBonus;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

/// <summary>After a win, an ad brings half the fee on top of the prize.</summary>
public sealed class WinnerBonus(Clubs.Config config)
    : Feature<WinnerBonus.State>, IServes<IServer>, IPaysForAds, IHears<ClubMatchEntered>, IHears<ClubMatchSettled>, IHears<AdWatched>
{
    private static readonly AdPriceConfig _ad = new("WinnerSoftBonus");

    public IEnumerable<string> placementIds => [_ad.placementId];

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void OnLogin()
    {
        // Copied before the drop below clears chips. Without an open offer, an amount that lapsed
        // earlier is kept.
        state.lapsedChips = state.chips ?? state.lapsedChips;
        DropUnlessWatched();
    }

    public override void Fill(Snapshot snapshot) => snapshot.adsWinnerSoftBonus = new()
    {
        placementId = _ad.placementId,
        context = state.chips is { } chips ? Describe(chips) : new InactiveContext()
    };

    public void On(ClubMatchEntered entered)
    {
        // A new match ends the chance to revive an older offer, while an open one stays if its ad
        // is already watched.
        state.lapsedChips = null;
        DropUnlessWatched();
    }

    public void On(AdWatched ad)
    {
        // Only a lapsed offer is revived, so an ad watched during an open one changes nothing
        // here.
        if (ad.placementId == _ad.placementId && state is { chips: null, lapsedChips: { } chips })
            Offer(chips);
    }

    public void On(ClubMatchSettled settled)
    {
        // Whole chips only: a fee of 75 gives 37.
        if (settled.settlement is { report.isWon: true, offersWinnerBonus: true })
            Offer(config.clubs[settled.settlement.clubIndex].fee / 2);
    }

    public SoftCurrencyAppliedGood Apply()
    {
        Require(state.chips != null, "No bonus is on offer");
        // Charged before the grant, so a charge that throws gives no chips.
        Get<Economy>().Charge(_ad);
        var applied = Get<Economy>().Grant(new SoftCurrencyGoodConfig(state.chips.Value));
        // Otherwise the next ad could bring the same chips again.
        state.lapsedChips = null;
        Reject();
        return (SoftCurrencyAppliedGood)applied;
    }

    public void Reject()
    {
        // Nothing is pushed without an offer, so every login and match entry may call this.
        if (state.chips == null)
            return;
        state.chips = null;
        client.Deactivate();
    }

    private static ActiveContext Describe(long chips) => new() { reward = new() { amount = chips } };

    private void Offer(long chips)
    {
        state.chips = chips;
        client.Activate(Describe(chips));
    }

    private void DropUnlessWatched()
    {
        if (!Get<Economy>().CanPay(_ad))
            Reject();
    }

    public sealed class State
    {
        public long? chips;

        /// <summary>The offer that a login found open. If its ad was watched while the line was cut, the token comes only after that login.</summary>
        public long? lapsedChips;
    }
}
