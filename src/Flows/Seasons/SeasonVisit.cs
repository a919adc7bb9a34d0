using System.Collections;
using Client.DataModels;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.Shop;
using Client.Ui.Seasons;
using Client.Ui.Views.Seasons;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using ActiveSeason = Common.GameplayProtocols.Player.SeasonCore.ServerContext.ActiveSeason;
using ActiveState = Common.GameplayProtocols.Player.Missions.ServerContext.ActiveState;

namespace Client.Scenarios.Seasons;

/// <summary>What both tabs share while the season's menu is open. As a token it cuts every show short once the visit is over.</summary>
internal sealed class SeasonVisit(LobbyMainFlowScenariosContext lobby, ActiveSeason season, ActiveState missions) : ICancellationToken
{
    private readonly BackButtonHandler _back = new();
    private readonly ShopCounters _counters = new(lobby);

    public ActiveSeason season { get; } = season;
    public ActiveState missions { get; } = missions;

    /// <summary>Also when the season has ended: from then on no model may be asked about it.</summary>
    public bool isOver => _back.isClicked || !lobby.player.IsCurrent(season) || lobby.player.missionModel.activeState != missions;

    private ScenariosContext scenarios => lobby.scenariosContext;

    public bool IsCancellationRequested() => isOver;

    public ContextBuilder DeclareTopPanel() =>
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName("SeasonMenuTopPanelName").WithShopCounters(_counters);

    public Builder DeclareClicks() => new Builder().AddShopCounters(_counters);

    public IEnumerator WithoutWayBack(IEnumerator show) => _back.IgnoreDuring(show);

    public SeasonMenu.Context GenerateMenuContext(SectionMode section) => new(
        section, scenarios.seasonsViewModel.GetHeading(season), isFirstShow: !season.isWatched,
        GenerateSeasonRewardsTabWidgetContext(), GenerateSeasonNextStageProgressWidgetContext(), GenerateMissionsTabWidget(), GenerateMissionsProgressWidgetContext());

    /// <summary>As the player last saw the line, so that what has come since can be played.</summary>
    public SeasonRewardsTabWidget.Context GenerateSeasonRewardsTabWidgetContext()
    {
        var (views, tokens, hasPass) = (scenarios.seasonsViewModel, season.lastWatchedTokens, season.passIsActive && season.isPassActivationWatched);
        return new(
            season.tokens.stages, tokens, views.GetSeasonRewardsSlotsByTokens(tokens, hasPass), views.GetSeasonBonusRewardViewByTokens(tokens, hasPass),
            season.tokens.bonusReward, season.unlockNextStageHardPrice.amount, hasPass, views.GetNavigationToolTipsView());
    }

    public SeasonNextStageProgressWidget.Context GenerateSeasonNextStageProgressWidgetContext() =>
        new(scenarios.seasonsDataModel.GetNextSeasonStageProgress(), CountDownTo(season.finishUtc));

    public MissionsTabWidget.Context GenerateMissionsTabWidget() =>
        new(scenarios.missionsViewModel.GetDailyMissionPoolView(), scenarios.missionsViewModel.GetSeasonPoolView(), scenarios.seasonAssistantViewModel.GetView());

    public MissionsProgressWidget.Context GenerateMissionsProgressWidgetContext() => new(
        new(missions.swapsRemaining, missions.maxSwaps, missions.swapsRemaining < missions.maxSwaps ? CountDownTo(missions.refreshSwapsUtc) : null),
        scenarios.seasonsViewModel.GetMatchTokensView());

    public CountdownTimer CountDownTo(DateTime utc) => scenarios.timerDataModel.CountDownTo(utc);
}

internal static class SeasonChecks
{
    /// <summary>Pushes change a season in place, and a new season is a new record.</summary>
    public static bool IsCurrent(this IPlayer player, ActiveSeason season) => player.seasonCoreModel.activeSeason == season;

    public static bool IsPassOnSale(this IPlayer player, ActiveSeason season) => player.IsCurrent(season) && !season.isPurchaseLocked;
}
