using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.Serialization;
using Extra = Common.GameplayProtocols.Player.LootBoxExtraSlot;
using Skipper = Common.GameplayProtocols.Player.SlotLootBoxesAdsTimeSkipper;

namespace LocalServer.Features;

/// <summary>An ad shortens the unlocking of a box, a few times a day.</summary>
[StoredAs("SlotTimeSkips")]
public sealed class SlotLootBoxesAdsTimeSkipper(SlotLootBoxes.Config config) : Feature<SlotLootBoxesAdsTimeSkipper.State>, IServes<Skipper.IServer>, IPaysForAds
{
    private static readonly AdPriceConfig _ad = new("SlotLootBoxTimeSkip");

    public IEnumerable<string> placementIds => [_ad.placementId];

    private bool isActive => state.skips < config.adSkipsPerDay;

    public override void CatchUp()
    {
        if (state.skips == 0 || state.day == now.Date)
            return;
        if (!isActive)
            Push<Skipper.IClient.IReceiver>().Activate();
        state.skips = 0;
    }

    public override void Fill(Snapshot snapshot) => snapshot.slotLootBoxesAdsTimeSkipper = new() { isActive = isActive, adsTimeSkipPlacementId = _ad.placementId };

    /// <summary>Where the box finished during the ad, the token is spent but the day's skips are not.</summary>
    public void SkipCurrentSlotUnlockTimeByAds()
    {
        Require(isActive, "Today's skips are used up");
        Get<Economy>().Charge(_ad);
        if (!Get<SlotLootBoxes>().Shorten())
            return;
        (state.day, state.skips) = (now.Date, state.skips + 1);
        if (!isActive)
            Push<Skipper.IClient.IReceiver>().Deactivate();
    }

    public sealed class State
    {
        public DateTime day;
        public int skips;
    }
}

/// <summary>After a won box was opened, an ad brings a few more cards.</summary>
[StoredAs("ExtraCards")]
public sealed class LootBoxExtraSlot(SlotLootBoxes.Config config, Onboarding.Config onboarding)
    : Feature<LootBoxExtraSlot.State>, IServes<Extra.IServer>, IPaysForAds, IHears<WonBoxOpened>, IHears<AdWatched>
{
    private static readonly AdPriceConfig _ad = new("LootBoxExtraSlot");

    public IEnumerable<string> placementIds => [_ad.placementId];

    public override void OnLogin()
    {
        if (state.isActive && !Get<Economy>().CanPay(_ad))
            (state.isActive, state.hasLapsed) = (false, true);
    }

    public override void Fill(Snapshot snapshot) => snapshot.lootBoxExtraSlot = new() { isActive = state.isActive, placementId = _ad.placementId };

    public void On(WonBoxOpened opened)
    {
        if (opened.presetKey != onboarding.firstBox)
            Offer();
    }

    public void On(AdWatched ad)
    {
        if (ad.placementId == _ad.placementId && state.hasLapsed)
            Offer();
    }

    public CueAppliedGood Apply()
    {
        Require(state.isActive, "No cards are on offer");
        Get<Economy>().Charge(_ad);
        Reject();
        return (CueAppliedGood)Get<Economy>().Grant(new RandomCueGoodConfig(CueRarity.Common, config.extraCommonCards));
    }

    public void Reject()
    {
        state.isActive = false;
        Push<Extra.IClient.IReceiver>().SetDeactivated();
    }

    private void Offer()
    {
        (state.isActive, state.hasLapsed) = (true, false);
        Push<Extra.IClient.IReceiver>().SetActivated();
    }

    public sealed class State
    {
        public bool isActive;

        /// <summary>A login found the offer open. If its ad was watched just before, the token comes only after that login.</summary>
        public bool hasLapsed;
    }
}
