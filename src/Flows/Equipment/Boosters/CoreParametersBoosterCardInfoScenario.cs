/*
 * Shows one booster's card, where it can be put in the deck, removed, bought in packs or looked
 * for elsewhere. CardScenario keeps the menu up to date and ends it when the card is closed or the
 * booster tutorial becomes available. Process then always reports one result, built from the
 * tutorial state or from the last stored outcome.
 */
using System.Collections;
using Client.Scenarios.Seasons;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Common.DataTypes;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using Menu = Client.Ui.CoreParametersBoosterCardInfoMenu.CoreParametersBoosterCardInfoMenu;

namespace Client.Scenarios.Equipment;

/// <param name="showChangeButton">For the card of the deck's booster, opened from a match's entry.</param>
public sealed class CoreParametersBoosterCardInfoScenario(LobbyMainFlowScenariosContext lobby, string boosterKey, bool showChangeButton = false)
    : CardScenario<Menu, Menu.Context>(lobby, "CoreParametersBoosterInfoHeader")
{
    /// <summary>
    /// Starts as a plain close, so only a click on change has to replace it.
    /// </summary>
    private IResult _outcome = new CloseResult();

    public interface IResult;

    /// <summary>
    /// Turning true ends the card's loop without a click and has the menu hidden immediately.
    /// </summary>
    protected override bool isTutorialReady => scenarios.tutorialsDataModel.IsCoreParametersBoosterSelectTutorialAvailable();

    /// <summary>Asked anew each time: an offer or a season may end while the card is open.</summary>
    private BoosterAvailableLocation location => scenarios.coreParametersBoostersDataModel.GetBoosterAvailableLocation(boosterKey);

    private ViewModels.Shop.CoreParametersBoosters.ViewModel sales => scenarios.shopViewModel.coreParametersBoostersViewModel;

    public IEnumerator Process(ScenarioResult<IResult> result, EquipmentTutorial<Menu>? tutorial = null)
    {
        yield return ShowCardProcess(tutorial);
        // The tutorial takes precedence over the stored outcome: if change was clicked and the
        // tutorial is available by now, the caller gets StartTutorialResult.
        result.SetResult(isTutorialReady ? new StartTutorialResult() : _outcome);
    }

    /// <summary>
    /// A booster without a sale view gives null packs. The location is read again for each context,
    /// so a refresh follows an offer that has ended.
    /// </summary>
    protected override Menu.Context CreateMenuContext()
        => new(scenarios.coreParametersBoostersViewModel.GetBoosterView(boosterKey), sales.GetBoosterSaleView(boosterKey)?.packViews, location, showChangeButton);

    protected override void DeclareClicks(Builder clicks) => clicks
        .AddAction(menu.selectClickRegistrator, () => player.deckController.SelectCoreParametersBooster(boosterKey).WaitFinishedProcess())
        .AddAction(menu.removeClickRegistrator, () => player.deckController.UnselectCoreParametersBooster().WaitFinishedProcess())
        .AddAction(menu.getClickRegistrator, GetProcess)
        .AddAction(menu.changeClickRegistrator, ChangeBooster)
        .AddBoosterPacks(lobby, menu.coreParametersBoostersBuyPackButtonsWidget, sales.GetBoosterSlotIndex(boosterKey));

    /// <summary>
    /// Leads to the first source that applies: an active offer, then the season, then the shop.
    /// With no offer and both the Season and Shop flags set, the season menu opens; with none of
    /// them, nothing happens.
    /// </summary>
    private IEnumerator GetProcess()
    {
        // The pattern rejects both a null and an empty key, so either falls through to the season.
        if (scenarios.coreParametersBoostersDataModel.GetActiveOfferWithBooster(boosterKey) is { Length: > 0 } offerKey)
            yield return new ShopScenario(lobby).OpenOffersSectionProcess(offerKey);
        else if (location.HasFlag(BoosterAvailableLocation.Season))
            yield return new SeasonsMenuScenario(lobby).Process();
        else if (location.HasFlag(BoosterAvailableLocation.Shop))
            yield return new ShopScenario(lobby).OpenCoreParametersBoostersSectionProcess();
    }

    /// <summary>
    /// Close only sets a flag, so the menu is still open here; Process hands the outcome on after
    /// it has been hidden.
    /// </summary>
    private void ChangeBooster()
    {
        _outcome = new ChangeBoosterResult();
        Close();
    }

    public sealed record CloseResult : IResult;

    public sealed record ChangeBoosterResult : IResult;

    public sealed record StartTutorialResult : IResult;
}
