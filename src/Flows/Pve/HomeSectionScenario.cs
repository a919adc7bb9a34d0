using System.Collections;
using Client.Player;
using Client.Scenarios.Pve.EpisodeMatch;
using Client.Scenarios.Pve.Events;
using Client.Ui.Pve;
using Client.Ui.Views.Pve;
using Common.GameplayProtocols.Player.Pve.Events;
using Common.Scenarios.FrameSkipper;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Analytics.Events.Client.Pve;
using QuarnMobile.AsyncOperation.Extensions;
using LevelResult = Common.Core.Pve.Api.MatchResult;
using MatchType = Common.GameplayProtocols.Player.Pve.CurrentMatchSelection.ServerContext.MatchType;
using Pitfall = Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext;

namespace Client.Scenarios.Pve;

internal sealed class HomeSectionScenario(LobbyMainFlowScenariosContext lobby) : SectionScenario(lobby, SectionMode.Home, "PveHomeSectionTopPanelName")
{
    private int _shownRevision = lobby.player.revision;

    private HomeSectionWidget home => menu.homeSectionWidget;

    public override HomeSectionWidget.Context CreateContext() => new(
        CreateState(),
        RewardLine.Likes(lobby).CreatePreviewContext(),
        RewardLine.Treasure(lobby).CreatePreviewContext(),
        scenarios.pvePitfallViewModel.CreateView(),
        scenarios.pveBadgesCounterViewModel.eventPitfallBadgesCounter.GetCount());

    protected override IEnumerator LifeCycleProcess()
    {
        var updates = new WidgetsUpdateProcess(lobby, home);
        var clicks = DeclareClicks()
            .AddAction(home.episodeMatchPlayButtonWidget.playClickRegistrator, () => EpisodePlayButtonHandleAction(updates))
            .AddAction(home.bonusLevelPlayClickRegistrator, BonusLevelPlayButtonHandleAction)
            .AddAction(home.treasurePreview.clickRegistrator, () => new TreasureEventScenario(lobby).Process())
            .AddAction(home.likesPreview.clickRegistrator, () => new LikesEventScenario(lobby).Process())
            .AddAction(home.pitfallPreview.clickRegistrator, PitfallPreviewButtonHandleAction)
            .Build();
        yield return CloseFinishedEvents();
        home.RefreshWithEventPreviews(CreateContext());
        if (!player.pveActivityMonitorModel.firstVisitWatched)
            yield return FirstVisitProcess();
        yield return updates.Run(LoopProcess(clicks, updates));
    }

    private IEnumerator LoopProcess(Executor clicks, WidgetsUpdateProcess updates)
    {
        var frameSkipper = new RememberedFrameSkipper();
        while (!isOver)
        {
            frameSkipper.RememberFrame();
            yield return updates.Locked(clicks.ExecuteProcess());
            if (player.HasChangedSince(ref _shownRevision))
                home.Refresh(CreateState());
            yield return frameSkipper.Process();
        }
    }

    private HomeSectionWidget.State CreateState() => player.pveCurrentMatchSelectionModel.currentMatchType switch
    {
        MatchType.BonusLevel => new HomeSectionWidget.BonusLevelState(scenarios.pveViewModel.CreateBonusLevelEpisodeView()),
        MatchType.Episode when !scenarios.pveEpisodesDataModel.IsCurrentEpisodeEmpty() =>
            new HomeSectionWidget.EpisodeState(scenarios.pveViewModel.CreateEpisodesProgressView()),
        MatchType.Episode or MatchType.NoMoreLevels => new HomeSectionWidget.NoMoreLevelsState(scenarios.pveViewModel.CreateCurrentEpisodeView()),
        var type => throw new ArgumentOutOfRangeException(nameof(type), type, null)
    };

    private IEnumerator CloseFinishedEvents()
    {
        foreach (var line in new[] { RewardLine.Treasure(lobby), RewardLine.Likes(lobby) })
            if (line.model.runningState is RewardLineContext.IFinishedState && line.model.runningState.eventEndUtc <= player.timer.utcNow)
                yield return line.controller.CloseEvent().WaitFinishedProcess();
        if (player.pvePitfallEventModel.state is Pitfall.FinishedState)
            yield return player.pvePitfallEventController.CloseEvent().WaitFinishedProcess();
    }

    private IEnumerator FirstVisitProcess()
    {
        var marking = player.pveActivityMonitorController.MarkFirstVisitAsWatched();
        lobby.globalContext.analyticsSender.SendEvent(new FirstVisitingEvent(lobby.globalContext.clientBaseParameters));
        yield return lobby.RunDialog<PveReadyToStartTutorialMenu>(welcome =>
            new Builder().LoopUntil(welcome.closeClickRegistrator, welcome.backgroundCloseClickRegistrator, welcome.startClickRegistrator));
        yield return marking.WaitFinishedProcess();
    }

    private IEnumerator EpisodePlayButtonHandleAction(WidgetsUpdateProcess updates)
    {
        if (!player.pveEpisodesModel.episodes[player.pveEpisodesProgressModel.currentEpisodeKey].unlocked)
            yield break;
        var request = new ScenarioResult<IResult>();
        yield return new EpisodeMatchLobbyScenario(lobby).Process(request);
        if (request.GetValue() is not MatchRequestAcceptedResult)
            yield break;
        var played = new ScenarioResult<LevelResult>();
        yield return new LevelMatchScenario(lobby).Process(played);
        updates.ShowMatchRewards(played.GetValue().earnHardCurrency);
    }

    private IEnumerator BonusLevelPlayButtonHandleAction()
    {
        var isAccepted = new ScenarioResult<bool>();
        yield return new BonusLevelMatch.BonusLevelMatchLobbyScenario(lobby).Process(isAccepted);
        if (isAccepted.GetValue())
            yield return new BonusLevelMatch.BonusLevelMatchCoreDummyScenario(lobby).Process();
    }

    private IEnumerator PitfallPreviewButtonHandleAction()
    {
        if (player.pvePitfallEventModel.readyToStart)
            yield return new PitfallReadyToStartMenuScenario(lobby).Process();
        yield return new PitfallScenario(lobby).Process();
    }
}
