using Client.Promotions;
using Client.Ui;
using Client.Ui.MainMenu;
using Client.Ui.Promotions;
using Client.Ui.Views.Promotions;

namespace Client.Scenarios.LobbyScenario;

// what the main menu shows
partial class LobbyScenario
{
    private readonly List<DirtyFlag> _dirtyFlags = [];

    private MainMenu.Context CreateMenuContext() => new()
    {
        promotionView = GetPromotionView(scenarios.promotionsChannel),
        eventsPromotionsView = GetPromotionView(scenarios.eventsPromotionsChannel),
        isOnboardingFinished = isOnboardingFinished,
        eventsContext = CreateEventsContext(),
        seasonButtonContext = CreateSeasonButtonContext(),
        leaguesButtonContext = CreateLeaguesButtonContext(),
        slotViewContexts = scenarios.slotLootBoxesViewModel.CreateSlotViewContexts(),
        rewardsBadgesCount = scenarios.rewardsBadgesCounterViewModel.rewardsBadgesCounter.GetCount(),
        equipmentBadgesCount = scenarios.equipmentBadgesCounterViewModel.equipmentBadgesCounter.GetCount(),
        pveButtonContext = CreatePveLobbyButtonWidgetContext(),
        pottedBallsReward = CreatePottedBallsContext(),
        shopBadgesCount = scenarios.shopViewModel.shopBadgesCounter.GetCount(),
    };

    private void WatchModels()
    {
        WatchOnboarding();
        WatchRewards();
        var equipment = scenarios.equipmentBadgesCounterViewModel.equipmentBadgesCounter;
        equipment.onCountChanged += Refreshes(menu => menu.equipmentCounterBadge.SetBadge(equipment.GetCount()));
        WatchEpisodes();
        player.pottedBallsRewardEvents.onStateChanged += Refreshes(menu => menu.pottedBallsRewardLobbyWidget.Prepare(CreatePottedBallsContext()));
        scenarios.shopViewModel.shopBadgesCounter.onCountChanged += Refreshes(
            menu => menu.shopCounterBadge.SetBadge(scenarios.shopViewModel.shopBadgesCounter.GetCount()));
        scenarios.promotionsChannel.onPromotionChanged += Refreshes(menu => ShowPromotion(menu.promotionsWidget, scenarios.promotionsChannel));
        scenarios.eventsPromotionsChannel.onPromotionChanged += Refreshes(menu => ShowPromotion(menu.eventsPromotionsLobbyWidget, scenarios.eventsPromotionsChannel));
    }

    private PottedBallsRewardLobbyWidget.Context? CreatePottedBallsContext() => scenarios.pottedBallsRewardDataModel.GetView() is not { } view ? null : new()
    {
        pottedBallsRewardData = view,
        titleText = scenarios.lootBoxViewModel.GetTitle(view.lootBoxKey),
        lootBoxAnimationPrefab = scenarios.lootBoxViewModel.GetLootBoxSkelmoAnimationPrefab(view.lootBoxKey)
    };

    private BasePromotionView? GetPromotionView(PromotionsChannel channel) => isOnboardingFinished ? channel.activePromotion?.GetView() : null;

    private void ShowPromotion(PromotionsWidget widget, PromotionsChannel channel)
    {
        if (!isOnboardingFinished)
            return;
        if (GetPromotionView(channel) is { } view)
            widget.Show(view);
        else
            widget.Hide();
    }

    /// <summary>A handler for any number of events: however often they come, the refresh runs once, in the next pass of the loop.</summary>
    /// <param name="isShow">It is to be watched, so it waits until no screen lies over the lobby or is about to.</param>
    private Action Refreshes(Action<MainMenu> refresh, bool isShow = false)
    {
        var flag = new DirtyFlag(refresh, isShow);
        _dirtyFlags.Add(flag);
        return () => flag.isSet = true;
    }

    private void CheckDirties(MainMenu mainMenu, bool isQuiet = false)
    {
        foreach (var flag in _dirtyFlags)
        {
            if (!flag.isSet || flag.isShow && !isQuiet)
                continue;
            flag.isSet = false;
            flag.refresh(mainMenu);
        }
        CheckSeasonActivation(mainMenu.seasonLobbyButtonWidget, isQuiet);
    }

    private sealed record DirtyFlag(Action<MainMenu> refresh, bool isShow)
    {
        public bool isSet { get; set; }
    }
}
