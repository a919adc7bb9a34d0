/*
 * Wires the lobby's buttons and top panel to the flows they open. The button handlers, points and
 * counters are fields because the same objects are handed to the panel in DeclareTopPanel and to
 * the executor as click conditions; separate instances would leave the panel's clicks unheard. The
 * executor is built for a given menu and stash, and each row holds a lambda or method that creates
 * its scenario only on the click. Flows that can end in more than one way fill a result object,
 * which is read once they are over to choose what follows.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Promotions;
using Client.Scenarios.Events;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Mail;
using Client.Scenarios.PlayerProfile;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.Seasons;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.MainMenu;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;
using static Client.UI.LockedByTotalClubPoints.LockedByTotalClubPointsMenu;
using ClubSelection = Client.Scenarios.ClubSelectionScenario.ClubSelectionScenario;

namespace Client.Scenarios.LobbyScenario;

// where the clicks lead
partial class LobbyScenario
{
    /// <summary>
    /// Serves both as the panel's button and as a click condition, so it has to outlive each
    /// declaration of either.
    /// </summary>
    private readonly PlayerProfileButtonHandler _playerProfileButtonHandler = new();
    private readonly MailButtonHandler _mailButtonHandler = new();
    /// <summary>
    /// Supplies the cue points and rating shown in the panel, and also the flows that their clicks
    /// open.
    /// </summary>
    private readonly PointsSlots _points = new(lobby);
    private readonly ShopCounters _counters = new(lobby);

    /// <summary>
    /// Onboarding is tested at the moment of the call, so the panel must be declared again for the
    /// mail button to appear afterwards. The mail row in the executor is declared regardless, and
    /// just has no button in the panel until then.
    /// </summary>
    private ContextBuilder DeclareTopPanel() => new ContextBuilder(_topPanelHandler)
        .WithPlayerProfile(_playerProfileButtonHandler)
        .WithMail(isOnboardingFinished ? _mailButtonHandler : null)
        .WithCuesProgressionPoints(_points.cuesPoints)
        .WithRating(_points.rating)
        .WithShopCounters(_counters);

    /// <summary>Of two clicks in one frame the earlier row's counts.</summary>
    private Executor GenerateSingleActionsExecutor(MainMenu menu, IStashMenuPoxy stash) => AddSlotClicks(new Builder(), menu)
        .AddAction(menu.equipmentcClickRegistrator, EquipmentScenarioProcess)
        .AddAction(menu.playClickRegistrator, ClubSelectionProcess)
        .AddAction(menu.shopClickRegistrator, () => new ShopScenario(lobby).OpenLastActiveSectionProcess())
        .AddAction(menu.rewardsLobbyButtonWidget.clickRegistrator, () => new RewardsScreenScenario.RewardsScreenScenario(lobby).Process())
        .AddAction(_playerProfileButtonHandler, () => new PlayerProfileScenario(lobby).Process())
        .AddShopCounters(_counters)
        .AddAction(_points.cuesPoints, _points.OpenCuesCollectionProgressionSectionProcess)
        .AddAction(_mailButtonHandler, () => new MailScenario(lobby).Process())
        .AddAction(menu.seasonLobbyButtonWidget.clickRegistrator, () => OnSeasonClicked(menu.seasonLobbyButtonWidget))
        .AddAction(menu.leaguesLobbyButtonWidget.clickRegistrator, () => OnLeaguesClicked(menu.leaguesLobbyButtonWidget))
        .AddAction(menu.promotionsWidget.clickRegistrator, () => OnPromotionClicked(scenarios.promotionsChannel, stash))
        .AddAction(menu.eventsLobbyWidget.disabledToolTipClickRegistrator, () => lobby.toolTipsManager.ShowText(menu.eventsLobbyWidget.disabledToolTipSetup))
        .AddAction(menu.eventsLobbyWidget.clickRegistrator, () => new EventsScenario(lobby).Process())
        .AddAction(menu.eventsLobbyWidget.onboardingClickRegistrator, () => new LockedByTotalClubPointsScenario(lobby).Process(LockedMode.Events))
        .AddAction(menu.eventsPromotionsLobbyWidget.clickRegistrator, () => OnPromotionClicked(scenarios.eventsPromotionsChannel, stash))
        .AddAction(menu.eventsPromotionsLobbyWidget.placeholderPromotionClickRegistrator, () => new LockedByTotalClubPointsScenario(lobby).Process(LockedMode.MiniGames))
        .AddAction(menu.pveLobbyButtonWidget.clickRegistrator, () => OnPveClicked(menu.pveLobbyButtonWidget))
        .AddAction(menu.socialsLobbyButtonWidget.clickRegistrator, () => lobby.toolTipsManager.ShowText(menu.socialsLobbyButtonWidget.unavailableToolTipSetup))
        .AddAction(_points.rating, _points.OpenGeneralProgressRoadMapProcess)
        .AddAction(menu.pottedBallsRewardLobbyWidget.clickRegistrator, () => new PottedBallsReward.PottedBallsRewardScenario(lobby).Process())
        .Build();

    private IEnumerator EquipmentScenarioProcess()
    {
        // The scenario reports through this holder, so it is read only after the flow has
        // finished. A request for the season opens that menu next; any other outcome simply ends
        // the flow.
        var result = new ScenarioResult<Equipment.EquipmentScenario.IResult>();
        yield return new Equipment.EquipmentScenario(lobby).Process(result);
        if (result.GetValue() is Equipment.EquipmentScenario.GoToSeasonResult)
            yield return new SeasonsMenuScenario(lobby).Process();
    }

    private IEnumerator ClubSelectionProcess()
    {
        var result = new ScenarioResult<ClubSelection.BaseResult>();
        yield return new ClubSelection(lobby).Process(result);
        // A played match only hands over its flying effects and opens nothing further, while a
        // request for the season leads on to its menu. Other results, such as leaving without a
        // match, need no step here.
        if (result.GetValue() is ClubSelection.MatchPlayedResult played)
            AddFlyingEffects(played.flyingEffectsToShow);
        else if (result.GetValue() is ClubSelection.GoToSeasonResult)
            yield return new SeasonsMenuScenario(lobby).Process();
    }

    /// <summary>
    /// Shared by the general and the events banners, which differ only in their channel. The
    /// promotion is read once, on the click, so the flow keeps that one even if the channel moves
    /// on while it runs.
    /// </summary>
    private IEnumerator OnPromotionClicked(PromotionsChannel channel, IStashMenuPoxy stash)
    {
        // the last banner can still be clicked while it fades
        if (channel.activePromotion is { } promotion)
            yield return new PromotionScenario(lobby).Process(promotion, stash);
    }
}
