/*
 * Shows one cue's card, where the cue can be charged, upgraded, selected, compared or swapped, and
 * its offer opened. CardScenario runs the menu and calls the overrides, and each refresh first
 * plays a recharge if the charge has grown. Clicks that end the card go through CloseWith, which
 * stores the outcome that Process reports after the menu has closed. The card also closes by
 * itself when the cue is no longer presented in the equipment.
 */
using System.Collections;
using Client.Scenarios.Exchange;
using Client.Scenarios.Seasons;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.LobbyClientState;
using Client.Ui.Views.Equipment;
using Common.DataTypes;
using Common.FlyingEffects;
using Common.GameplayProtocols.Player.CuesCharge;
using Common.Helpers;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Equipment;

/// <param name="showChangeButton">For the card of the deck's cue, opened from a match's entry.</param>
public sealed class CueCardInfoScenario(LobbyMainFlowScenariosContext lobby, string cueKey, bool showChangeButton = false)
    : CardScenario<CueCardInfoMenu, CueCardInfoMenu.Context>(lobby, "CueInfoHeader")
{
    /// <summary>
    /// Stays as it is when the card closes through back or because the cue is gone.
    /// </summary>
    private IResult _outcome = new QuitResult();

    public interface IResult;

    /// <summary>
    /// Asks the view model at each read, so two reads around a purchase may differ.
    /// </summary>
    private Cue cue => scenarios.cueViewModel.GetCue(cueKey);

    public IEnumerator Process(ScenarioResult<IResult> result)
    {
        yield return ShowCardProcess();
        result.SetResult(_outcome);
    }

    protected override CueCardInfoMenu.Context CreateMenuContext()
        => new(cue, scenarios.cuesCollectionRankBonusesViewModel.GenerateCurrentRankBonusesView(), showChangeButton);

    protected override void DeclareClicks(Builder clicks)
    {
        toolTips.AddTo(clicks, menu, cueKey);
        // CueCharging adds its own clicks and returns the builder, so the card's clicks follow in
        // the same chain.
        new CueCharging(lobby, cueKey, RechargePlaces.Equipment).AddTo(clicks, menu.cueChargePanelWidget)
            .AddAction(menu.cueOfferClickRegistrator, OpenOfferProcess)
            .AddAction(menu.selectClickRegistrator, () => player.deckController.SelectCue(cueKey).WaitFinishedProcess())
            .AddAction(menu.compareWithSelectedInDeckClickRegistrator, CompareProcess)
            .AddAction(menu.upgradeClickRegistrator, UpgradeProcess)
            .AddAction(menu.changeClickRegistrator, () => CloseWith(new ChangeCueResult()));
    }

    /// <summary>
    /// Called again at each refresh, so the check avoids marking a watched cue once more.
    /// </summary>
    protected override void OnShown()
    {
        if (!scenarios.cueDataModel.IsWatched(cueKey))
            player.cuesCollectionController.SetWatched(cueKey);
    }

    protected override IEnumerator BeforeRefreshProcess()
    {
        // The panel still shows the old charge, as the menu is refreshed later. With 2 shown and 5
        // now the animation plays; a charge that fell, or a cue without a consumable charge, plays
        // nothing.
        if (cue.charge is Cue.ConsumableCharge charge && charge.currentValue > menu.cueChargePanelWidget.shownValue)
        {
            yield return menu.WaitUntilUncovered();
            yield return menu.PlayRechargeCueAnimation(charge).WaitFinishedProcess();
        }
        // Closing here makes the base class skip the refresh, so no new context is built for a cue
        // that has left the collection.
        if (!scenarios.cueDataModel.IsPresentedInEquipment(cueKey))
            Close();
    }

    private IEnumerator OpenOfferProcess()
    {
        // The cast requires a premium drop condition, so the offer click is only for cues that
        // have one.
        var sources = scenarios.premiumDropConditionDataModel.GetActiveSources((PremiumDropCondition)scenarios.cueDataModel.GetCueDropCondition(cueKey));
        // A progression offer comes before a season, and only the first such offer is opened. If
        // neither source is active, the click does nothing.
        if (sources.OfType<PremiumDropCondition.ProgressionOfferSource>().FirstOrDefault() is { } offer)
            yield return new ShopScenario(lobby).OpenOffersSectionProcess(offer.offerKey);
        else if (sources.OfType<PremiumDropCondition.SeasonSource>().Any())
            yield return SeasonOfferProcess();
    }

    private IEnumerator SeasonOfferProcess()
    {
        var offer = new SeasonOfferScenario(lobby);
        yield return offer.Process(PurchaseSources.CueCardInfoMenu);
        // Read after the offer has ended. Without a bought pass the card stays open.
        if (offer.isPassBought)
            CloseWith(new SeasonPassBoughtResult());
    }

    private IEnumerator CompareProcess()
    {
        // The selected cue would be compared with itself, so nothing opens for it.
        if (!cue.isSelected)
            yield return new CueCompareWithSelectedInDeckScenario(lobby, cueKey).Process();
    }

    private IEnumerator UpgradeProcess()
    {
        // Kept from before the purchase, because cue may give the next level afterwards. The
        // price, the animation and the bonus points must all belong to the level being left.
        var startCue = cue;
        var purchase = new ScenarioResult<Result>();
        yield return new SoftBuyScenario(lobby).Process(() => player.cuesUpgradeSoftBuyer.Buy(cueKey), purchase, startCue.nextLevelUpgradeCost);
        // Without a successful purchase the card stays as it was and nothing is played.
        if (!purchase.GetValue().isSuccess)
            yield break;

        // Waits until nothing lies over the card, so the player sees the upgrade from its start.
        yield return menu.WaitUntilUncovered();
        // Started but not yet awaited, so the points fly to the top panel while the card plays.
        var animation = menu.PlayCueUpgradeAnimation(startCue);
        lobby.Fly(FlyingEffectType.CuesProgressionPoints, startCue.cuesCollectionUpgradeBonus,
            menu.upgradeButtonTransform, lobby.lobbyTopMenuSlotAnchors.cuesProgressionPointsSlotAnchorTransform);
        yield return animation.WaitFinishedProcess();
    }

    /// <summary>
    /// Replaces the QuitResult before closing, so the caller learns why the card ended.
    /// </summary>
    private void CloseWith(IResult outcome)
    {
        _outcome = outcome;
        Close();
    }

    /// <summary>Also when the cue has left the collection with its offer.</summary>
    public sealed record QuitResult : IResult;

    public sealed record ChangeCueResult : IResult;

    public sealed record SeasonPassBoughtResult : IResult;
}
