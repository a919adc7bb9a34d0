using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Player;
using Client.Scenarios.ClubMatch.MatchEntry;
using Client.Scenarios.Matchmaking;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Clubs;
using Common.FlyingEffects;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.ClubSelectionScenario;

/// <summary>The list of clubs, from which a match is entered. One object serves one visit.</summary>
public sealed partial class ClubSelectionScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly BackButtonHandler _back = new();
    private readonly PointsSlots _points = new(lobby);
    private readonly ShopCounters _counters = new(lobby);
    private readonly ClubToolTips _toolTips = new(lobby);

    private ScenariosContext scenarios => lobby.scenariosContext;
    private IPlayer player => lobby.player;

    public IEnumerator Process(ScenarioResult<BaseResult> result) => lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName("SelectClubHeader")
            .WithCuesProgressionPoints(_points.cuesPoints).WithRating(_points.rating).WithShopCounters(_counters),
        MenuProcess(result));

    private IEnumerator MenuProcess(ScenarioResult<BaseResult> result)
    {
        player.vipBrawlFacade.onStateChanged += OnVipBrawlStateChanged;
        var menus = lobby.mainFlowMenuManager;
        var showing = menus.StartShowMenu<ClubSelectionMatchMenu, ClubSelectionMatchMenu.Context>(new()
        {
            clubs = CreateEntries(),
            targetClubIndex = scenarios.clubForShowModel.GetTargetClubIndex(),
            tutorial = GetPrioritizedMetaTutorial()
        });
        yield return showing.WaitFinishedProcess();
        var shown = showing.result;
        yield return LifeCycleProcess(result, shown.menu, new StashMenuPoxy<ClubSelectionMatchMenu>(menus, shown.handleStashMenuHandler));
        _toolTips.Hide();
        if (result.GetValue() is MatchPlayedResult)
            menus.HideCurrentMenuImmediately(shown.hideMenuHandler);
        else
            menus.StartHideCurrentMenu(shown.hideMenuHandler);
        player.vipBrawlFacade.onStateChanged -= OnVipBrawlStateChanged;
    }

    private ClubSelectionMatchMenu.Context.ITutorial GetPrioritizedMetaTutorial() => scenarios.tutorialsDataModel.IsPlayMatchMotivationTutorialAvailable()
        ? new ClubSelectionMatchMenu.Context.PlayMatchMotivation
        {
            hintShowDelaySeconds = scenarios.configuration.playMatchMotivationTutorial.clubSelectionMenuShowDelaySeconds,
        }
        : new ClubSelectionMatchMenu.Context.Empty();

    private IEnumerator LifeCycleProcess(ScenarioResult<BaseResult> result, ClubSelectionMatchMenu menu, IStashMenuPoxy stash)
    {
        var clicks = BuildSingleActionsExecutor(result, menu, stash);
        var frameSkipper = new RememberedFrameSkipper();
        while (true)
        {
            frameSkipper.RememberFrame();
            if (player.HasChangedSince(ref _shownRevision))
            {
                var entries = menu.clubWidgets;
                yield return RefreshProcess(menu);
                if (entries != menu.clubWidgets)
                    clicks = BuildSingleActionsExecutor(result, menu, stash);
            }
            yield return clicks.ExecuteProcess();
            if (result.hasResult)
                yield break;
            yield return frameSkipper.Process();
        }
    }

    private Executor BuildSingleActionsExecutor(ScenarioResult<BaseResult> result, ClubSelectionMatchMenu menu, IStashMenuPoxy stash)
    {
        var clicks = _points.AddTo(new Builder().AddShopCounters(_counters))
            .AddAction(_back, () => result.SetResult(new QuitResult()))
            .AddAction(menu.leftClickRegistrator, menu.ScrollToLeft)
            .AddAction(menu.rightClickRegistrator, menu.ScrollToRight);
        foreach (var card in menu.clubWidgets.OfType<IClubWidget>())
        {
            clicks.AddAction(card.playClickRegistrator, () => PlayProcess(result, card.clubIndex, stash));
            _toolTips.AddTo(clicks, card).AddAction(card.lockedClickRegistrator, card.ShakeLock);
        }
        foreach (var brawl in menu.clubWidgets.OfType<IVipBrawlEventWidget>())
            clicks.AddAction(brawl.playButton, () => new VipBrawl.GeneralScenario(lobby, PurchaseSources.ClubSection).Process());
        return clicks.Build();
    }

    private IEnumerator PlayProcess(ScenarioResult<BaseResult> result, int clubIndex, IStashMenuPoxy stash)
    {
        var entry = new ScenarioResult<MatchEntryScenario.BaseResult>();
        yield return new MatchEntryScenario(lobby, clubIndex).Process(entry);
        if (entry.GetValue() is MatchEntryScenario.GoToSeasonResult)
            result.SetResult(new GoToSeasonResult());
        if (entry.GetValue() is not MatchEntryScenario.StartMatchResult)
            yield break;
        scenarios.clubForShowController.SetTargetClubIndex(clubIndex);
        var match = new ScenarioResult<ClubMatchScenario.BaseResult>();
        yield return new ClubMatchScenario(lobby).Process(match, clubIndex, stash, isFirstMatch: false, searchCancellationEnabled: true);
        if (match.GetValue() is ClubMatchScenario.SuccessResult played)
            result.SetResult(new MatchPlayedResult(played.flyingEffectsToShow));
    }

    public abstract record BaseResult;

    public sealed record QuitResult : BaseResult;

    public sealed record GoToSeasonResult : BaseResult;

    public sealed record MatchPlayedResult(IReadOnlyDictionary<FlyingEffectType, int> flyingEffectsToShow) : BaseResult;
}
