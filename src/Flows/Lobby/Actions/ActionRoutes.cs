using System.Collections;
using Client.Player;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.IapBuy;
using Client.Scenarios.PlayerEventActions.ClubMaxProgressRewards;
using Client.Scenarios.RateUs;
using Client.Scenarios.Shop.Currency.Hard.Purchase;
using Client.Ui.Views.Rewards;
using Client.ViewConfigs.ActionsPriority;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using static Client.Scenarios.LobbyScenario.Actions.ActionRoute;
using Rewards = Client.Scenarios.RewardsScreenScenario.RewardsScreenScenario;

namespace Client.Scenarios.LobbyScenario.Actions;

using Queued = Client.PlayerEventActions.Actions;

/// <summary>The flow for each kind of queued action, one line a kind.</summary>
internal sealed class ActionRoutes(LobbyMainFlowScenariosContext lobby, IStashMenuPoxy mainMenuStash) : IActionRoutes
{
    /// <summary>For flows that play a match.</summary>
    public IStashMenuPoxy mainMenuStash { get; } = mainMenuStash;

    public ActionRoute[] reactive { get; } =
    [
        // errors
        On<Queued.IapCurrencyBuyerDelayedErrors.IapCurrencyBuyerDelayedErrorAction>(action => new IapCurrencyBuyErrorShowMenuScenario(lobby).Process(action.exception)),

        // cheats
        On<Queued.GoodsApplied.GoodsAppliedCheatAction>(action => new AppliedGoodsScenario(lobby).Process(action.appliedGoods)),

        // purchases that were paid while the player was elsewhere
        On<Queued.IapCurrencySpender.BuyPremiumSpinWheelTicketAction>(_ => new SpinWheel.WheelTicketBuyScenario(lobby).DeferredProcess(new())),
        On<Queued.IapCurrencySpender.BuyHardCurrencyAction>(action => new HardCurrencyDeferredIapProcessedScenario(lobby).Process(action.itemIndex)),

        // rewards for ads
        On<Queued.AdCurrencySpender.WinnerBonusApplyAdAction>(_ => ApplyWinnerBonus(lobby.player)),
        On<Queued.AdCurrencySpender.MatchFreeAdEntryAction>(_ => lobby.player.pveMatchFreeAdEntryController.ConsumeExcessiveToken().WaitFinishedProcess()),
        On<Queued.AdCurrencySpender.SoftCurrencyAdAction>(action =>
            new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.softCurrencyBuyerAdSlotsController.Buy(action.slotIndex))),
        On<Queued.AdCurrencySpender.LootBoxExtraSlotApplyAdAction>(_ => ApplyExtraCards(lobby)),
        On<Queued.AdCurrencySpender.SlotLootBoxUnlockTimeSkipAdAction>(_ =>
            lobby.player.slotLootBoxesAdsTimeSkipperController.SkipCurrentSlotUnlockTimeByAds().WaitFinishedProcess()),

        // the game's features
        On<Queued.ClubMaxProgressRewards.RewardsUnlockedAction>(action => new ClubMaxProgressRewardsScenario(lobby).Process(action.clubIndex)),
        On<Queued.RateUs.RateUs>(_ => new RateUsScenario(lobby).Process()),
        On<Queued.ForceServerRedirect.Action>(_ => new ForceServerRedirectScenario(lobby).Process()),
    ];

    public ActionRoute[] competing { get; } =
    [
        On<Queued.SpinWheelDailyWatch.WatchAction>(_ => new SpinWheel.SpinWheelScenario(lobby).Process()),
        On<Queued.DailyCheckInUnlockingReward.MinorRewardUnlock>(_ => new Rewards(lobby).Process(SectionMode.DailyCheckIn, Rewards.CallSource.Forcibly)),
    ];

    public Dictionary<AfterClubMatchActionType, ActionRoute> afterClubMatch { get; } = new()
    {
    };

    private static IEnumerator ApplyWinnerBonus(IPlayer player)
    {
        if (player.adsWinnerSoftBonusModel.isActive)
            yield return player.adsWinnerSoftBonusController.Apply().WaitFinishedProcess();
    }

    private static IEnumerator ApplyExtraCards(LobbyMainFlowScenariosContext lobby)
    {
        if (lobby.player.lootBoxExtraSlotModel.isActive)
            yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.lootBoxExtraSlotController.Apply());
    }
}
