/*
 * Ties each kind of queued action to the flow that shows it, in three tables that Consumer reads
 * through IActionRoutes. Consumer asks a row whether its action is queued, takes the action out,
 * and gets back a flow that calls the row's lambda only when it is run. Scenarios are therefore
 * created, and the lobby's state read, at showing time and not when the tables are built. The
 * current mode decides which tables are looked at, and the reactive one is consulted in each mode.
 * Two small helpers recheck that an ad reward is still active before applying it.
 */
using System.Collections;
using Client.Player;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.FirstIapGift;
using Client.Scenarios.IapBuy;
using Client.Scenarios.Leagues;
using Client.Scenarios.Offers;
using Client.Scenarios.Onboarding;
using Client.Scenarios.PlayerEventActions.ClubMaxProgressRewards;
using Client.Scenarios.RateUs;
using Client.Scenarios.Seasons;
using Client.Scenarios.Shop.Currency.Hard.Purchase;
using Client.Ui.Views.Rewards;
using Client.ViewConfigs.ActionsPriority;
using Common.DataTypes;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static Client.Scenarios.LobbyScenario.Actions.ActionRoute;
using Rewards = Client.Scenarios.RewardsScreenScenario.RewardsScreenScenario;

namespace Client.Scenarios.LobbyScenario.Actions;

using Queued = Client.PlayerEventActions.Actions;

/// <summary>The flow for each kind of queued action, one line a kind.</summary>
internal sealed class ActionRoutes(LobbyMainFlowScenariosContext lobby, IStashMenuPoxy mainMenuStash) : IActionRoutes
{
    /// <summary>
    /// Row order is priority, since Consumer takes the first queued row and starts from the top on
    /// its next call. With a finished league and a climb both queued, the finished league is shown
    /// first and the climb waits for a later call. A new row's position therefore decides what it
    /// can hold back. The two climb rows pass on the board that came with the action, so
    /// LeagueScenario does not request the player's own board and plays the climb. The promotion
    /// state of a regular league is calculated as its flow starts, whereas the first league is
    /// always shown as a promotion.
    /// </summary>
    public ActionRoute[] reactive { get; } =
    [
        // errors
        On<Queued.IapCurrencyBuyerDelayedErrors.IapCurrencyBuyerDelayedErrorAction>(action => new IapCurrencyBuyErrorShowMenuScenario(lobby).Process(action.exception)),

        // cheats
        On<Queued.GoodsApplied.GoodsAppliedCheatAction>(action => new AppliedGoodsScenario(lobby).Process(action.appliedGoods)),

        // purchases that were paid while the player was elsewhere
        On<Queued.IapCurrencySpender.BuyPremiumSpinWheelTicketAction>(_ => new SpinWheel.WheelTicketBuyScenario(lobby).DeferredProcess(new())),
        On<Queued.IapCurrencySpender.BuyBullsEyePaidTokensAction>(_ => new BullsEye.PaidTokensPurchaseScenario(lobby).DeferredProcess()),
        On<Queued.IapCurrencySpender.BuyLastChanceAction>(_ => new LastChanceScenario(lobby).DeferredProcess()),
        On<Queued.IapCurrencySpender.BuySeasonPassAction>(action => new SeasonPassApplyScenario(lobby).DeferredProcess(action.iapKey)),
        On<Queued.IapCurrencySpender.BuyHardCurrencyAction>(action => new HardCurrencyDeferredIapProcessedScenario(lobby).Process(action.itemIndex)),
        On<Queued.IapCurrencySpender.BuyProgressionOfferAction>(action => new ProgressionOffer(lobby, action.offerKey).DeferredProcess(action.iapKey)),
        On<Queued.IapCurrencySpender.BuyCoreParametersBoostersOfferAction>(action =>
            new CoreParametersBoostersOffer(lobby, action.offerKey).DeferredProcess(action.iapKey, action.bundleKey)),
        On<Queued.IapCurrencySpender.BuyStarterPackOfferAction>(action => new StarterPack(lobby).DeferredProcess(action.iapKey)),
        On<Queued.IapCurrencySpender.BuyBankruptcyOfferAction>(action => new BankruptcyOffer(lobby).DeferredProcess(action.iapKey)),
        On<Queued.IapCurrencySpender.BuyHardOfferAction>(action => new HardOffer(lobby).DeferredProcess(action.iapKey)),
        On<Queued.BullsEyeDeferredRewards.CollectRewardsAction>(_ => new BullsEye.DeferredRewardScenario(lobby).Process()),
        On<Queued.IapCurrencySpender.BuyVipBrawlPassAction>(_ => new VipBrawl.PassOfferScenario(lobby).DeferredProcess()),
        On<Queued.IapCurrencySpender.BuyTimeOfferItemAction>(action => new TimeOffer(lobby, action.offerKey).DeferredProcess(action.iapKey, action.offerItemKey)),

        // rewards for ads
        On<Queued.AdCurrencySpender.LootBoxExtraSlotApplyAdAction>(_ => ApplyExtraCards(lobby)),
        On<Queued.AdCurrencySpender.SlotLootBoxUnlockTimeSkipAdAction>(_ =>
            lobby.player.slotLootBoxesAdsTimeSkipperController.SkipCurrentSlotUnlockTimeByAds().WaitFinishedProcess()),
        On<Queued.AdCurrencySpender.WinnerBonusApplyAdAction>(_ => ApplyWinnerBonus(lobby.player)),
        On<Queued.AdCurrencySpender.SoftCurrencyAdAction>(action =>
            new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.softCurrencyBuyerAdSlotsController.Buy(action.slotIndex))),
        On<Queued.AdCurrencySpender.MatchFreeAdEntryAction>(_ => lobby.player.pveMatchFreeAdEntryController.ConsumeExcessiveToken().WaitFinishedProcess()),

        // the game's features
        On<Queued.ForceServerRedirect.Action>(_ => new ForceServerRedirectScenario(lobby).Process()),
        On<Queued.OnboardingCongratulations.Action>(_ => new OnboardingCongratulationsScenario(lobby).Process()),
        On<Queued.RateUs.RateUs>(_ => new RateUsScenario(lobby).Process()),
        On<Queued.Leagues.LeagueFinishedAction>(_ =>
            new LeagueMotionScenario(lobby, new RegularLeaguesDataModel(lobby)).Process(lobby.scenariosContext.leaguesDataModel.CalculatePromotionState())),
        On<Queued.Leagues.FirstLeagueFinishedAction>(_ => new LeagueMotionScenario(lobby, new OnboardingLeaguesDataProvider(lobby)).Process(PromotionState.Up)),
        On<Queued.Leagues.LeagueForcePromotionAction>(_ => new LeagueForcePromotionScenario(lobby).Process()),
        On<Queued.LastChanceWatch.WatchAction>(_ => new LastChanceScenario(lobby).Process()),
        On<Queued.SeasonStartWatch.WatchAction>(_ => new SeasonStartScenario(lobby).Process()),
        On<Queued.VipBrawlEventFinish.Action>(_ => new VipBrawl.EventEndScenario(lobby).Process()),
        On<Queued.Leagues.LeaguePositionUpAction>(action => new LeagueScenario(lobby, new RegularLeaguesDataModel(lobby)).Process(action.currentLeagueData)),
        On<Queued.Leagues.FirstLeaguePositionUpAction>(action => new LeagueScenario(lobby, new OnboardingLeaguesDataProvider(lobby)).Process(action.currentLeagueData)),
        On<Queued.ProgressionOffersWatch.FirstWatchAction>(action => new ProgressionOffer(lobby, action.offerKey).FirstWatchProcess()),
        On<Queued.FirstIapGiftWatch.ReachedWatchAction>(_ => new FirstIapGiftScenario(lobby).Process(needBackButton: false)),
        On<Queued.ClubMaxProgressRewards.RewardsUnlockedAction>(action => new ClubMaxProgressRewardsScenario(lobby).Process(action.clubIndex)),
        On<Queued.HardOfferWatch.FirstWatchAction>(_ => new HardOffer(lobby).FirstWatchProcess()),
        On<Queued.OffersSequenceWatch.WatchAction>(action => new OffersSequenceScenario(lobby).Process(action.offerKeys)),
    ];

    /// <summary>
    /// Tried at login only when no reactive row is queued. Row order gives no priority here,
    /// because the queued rows are all consumed and one is drawn at random. With the wheel and the
    /// daily check-in both waiting, one is shown and the other leaves the queue unseen. Consumer
    /// makes such a draw once, so put nothing here that the player must not miss.
    /// </summary>
    public ActionRoute[] competing { get; } =
    [
        On<Queued.SpinWheelDailyWatch.WatchAction>(_ => new SpinWheel.SpinWheelScenario(lobby).Process()),
        On<Queued.BullsEyeDailyWatch.WatchAction>(_ => new BullsEye.SessionScenario(lobby).Process(mainMenuStash)),
        On<Queued.DailyCheckInUnlockingReward.MinorRewardUnlock>(_ => new Rewards(lobby).Process(SectionMode.DailyCheckIn, Rewards.CallSource.Forcibly)),
        On<Queued.WinStreakStartWatch.WatchAction>(_ => new WinStreak.WinStreakStartScenario(lobby).Process()),
    ];

    /// <summary>
    /// The order of these entries means nothing: priority comes from the configured list of kinds,
    /// and a kind absent from that list is not taken from here. One offer is taken per call and the
    /// rest stay queued. HardOffer does not count when Consumer asks whether anything is waiting:
    /// queued alone it stays in the queue while the mode is left, but next to a queued
    /// StarterPackOffer it can be shown, and even come first if the configuration lists it earlier.
    /// </summary>
    public Dictionary<AfterClubMatchActionType, ActionRoute> afterClubMatch { get; } = new()
    {
        [AfterClubMatchActionType.CoreParametersBoostersOffer] =
            On<Queued.CoreParametersBoostersOfferWatch.FirstWatchAction>(action => new CoreParametersBoostersOffer(lobby, action.offerKey).FirstWatchProcess()),
        [AfterClubMatchActionType.StarterPackOffer] = On<Queued.StarterPackWatch.WatchAction>(_ => new StarterPack(lobby).FirstWatchProcess()),
        [AfterClubMatchActionType.BankruptcyOffer] = On<Queued.BankruptcyOfferWatch.WatchAction>(_ => new BankruptcyOffer(lobby).FirstWatchProcess()),
        [AfterClubMatchActionType.HardOffer] = On<Queued.HardOfferWatch.WatchAction>(_ => new HardOffer(lobby).FirstWatchProcess()),
        [AfterClubMatchActionType.SeasonProgressFirstWatch] =
            On<Queued.SeasonProgressWatch.FirstWatchAction>(action => new SeasonProgressScenario(lobby).Process(action.watchStageIndex)),
        [AfterClubMatchActionType.TimeOffer] = On<Queued.TimeOffersWatch.AfterClubWatchAction>(action => new TimeOffer(lobby, action.offerKey).FirstWatchProcess()),
    };

    private static IEnumerator ApplyWinnerBonus(IPlayer player)
    {
        // The action has already left the queue by now, so with an inactive bonus the flow ends
        // without a step and the action is gone.
        if (player.adsWinnerSoftBonusModel.isActive)
            yield return player.adsWinnerSoftBonusController.Apply().WaitFinishedProcess();
    }

    private static IEnumerator ApplyExtraCards(LobbyMainFlowScenariosContext lobby)
    {
        // Checked when the flow runs, as the slot may have changed since the action was queued.
        // The running request goes to the scenario, which is given the task of awaiting it and
        // applying the goods.
        if (lobby.player.lootBoxExtraSlotModel.isActive)
            yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.lootBoxExtraSlotController.Apply());
    }
}
