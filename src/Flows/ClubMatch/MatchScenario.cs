using System.Collections;
using Client.Core;
using Client.Core.Menus;
using Client.Player;
using Client.Scenarios.Matchmaking.CoreContext;
using Common.Core.Pool8Match;
using Common.Core.Replay;
using Common.Core.Visualizers.Table;
using Common.GameplayProtocols.Player.ClubMatch;
using Common.Scenarios.Result;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;
using MatchTable = Client.Core.Billiard;

namespace Client.Scenarios.ClubMatch.MatchScenario;

/// <summary>A match against a bot as the server has set it up.</summary>
public sealed class MatchParams(MatchStartServerContext start, int clubIndex)
{
    public string matchId { get; } = start.matchId;
    public int clubIndex { get; } = clubIndex;
    public int playerParticipantIndex { get; } = start.playerParticipantIndex;
    public int firstTurnPlayerIndex { get; } = start.firstTurnParticipantIndex;
    public ClubMatchPlayer opponentParticipantClubMatchPlayer { get; } = new(start.opponentParticipant);
    public MatchStartServerContext.PlayerDeck playerDeckContext { get; } = start.playerDeck;
    public int prepareTableRandomSeed { get; } = start.prepareTableRandomSeed;

    /// <summary>None if the deck's assistant has no energy.</summary>
    public string? activeAssistantKey => playerDeckContext.playerAssistant is { isEnoughCharge: true } assistant ? assistant.assistantKey : null;
}

/// <summary>Plays a club match on this device, and reports it to the server.</summary>
public sealed class MatchScenario(LobbyMainFlowScenariosContext lobby)
{
    private ScenariosContext scenarios => lobby.scenariosContext;
    private GlobalContext globalContext => lobby.globalContext;
    private IPlayer player => lobby.player;

    /// <param name="firstMatch">The player gets help at the table, and the server is told of a win whatever happened.</param>
    public IEnumerator Process(ScenarioResult<Result> result, MatchParams matchParams, IStashMenuPoxy? rootMenuStash, SearchScreen searchScreen, bool firstMatch)
    {
        globalContext.connectionsMonitorManager.SetMatchConfig();
        globalContext.analyticsEventsContext.matchId = matchParams.matchId;
        var recording = new MatchRecording(Engine.current);
        var parameters = CreateParameters(matchParams, recording, firstMatch);
        yield return TablePainting.Process(parameters.tableVisualizationTemplatePath);
        MatchTable.billiardParameters = parameters;
        var loading = scenarios.scenesLoader.LoadSceneAdditive(scenarios.configuration.clubViews.sceneName);
        yield return loading.WaitFinishedProcess();
        searchScreen.StartHide();
        rootMenuStash?.Stash();

        var match = Billiard8Pool.instance!;
        while (match.state != Pool8States.WaitAllowedStartMatchCycle)
            yield return null;
        match.AllowStartMatchCycle();
        globalContext.snapshotFiller.PushRootCanvas(CoreMenuMangerStaticContainer.instance!.rootCanvas);
        var reporting = globalContext.parallelProcessor.StartAsyncOperation<Result>(reported => ReportProcess(reported, match, matchParams, recording, firstMatch));
        yield return PlayProcess(match, matchParams);
        yield return reporting.AwaitWithExceptionRethrow();
        yield return loading.result.StartUnload().WaitFinishedProcess();

        globalContext.snapshotFiller.PopRootCanvas();
        rootMenuStash?.UnStash();
        globalContext.analyticsEventsContext.matchId = null;
        globalContext.connectionsMonitorManager.SetDefaultConfig();
        result.SetResult(reporting.result);
    }

    /// <summary>The result leaves as soon as it is known: a winner who closes the window behind the celebration has won. The replay ends with it.</summary>
    private IEnumerator ReportProcess(AsyncResult<Result> result, Billiard8Pool match, MatchParams matchParams, MatchRecording recording, bool firstMatch)
    {
        var replay = new ReplayHistoryActionsSender(
            globalContext.platformTimer, globalContext.pausableApplication, player.clubMatchController.AddBinaryReplayHistoryItems, recording.repository);
        replay.StartListenerApplicationPaused();
        while (match.matchResult == null)
        {
            yield return null;
            replay.CollectHistoryActions();
            if (replay.HasActions())
                replay.SendIfTimeExpired();
        }
        replay.FinishListenerApplicationPaused();
        if (replay.HasActions())
            replay.SendImmediately();

        var isWin = match.matchResult.winnerPlayerIndex == matchParams.playerParticipantIndex;
        var playerInitialRating = player.clubsModel.GetTotalPoints();
        var finishing = player.clubMatchController.FinishMatch(FinishReport.GenerateFinishMatchClientContext(
            match.matchResult, matchParams, firstMatch || isWin, player.seasonCoreModel.activeSeason?.assistant?.assistantKey));
        yield return finishing.AwaitWithExceptionRethrow();
        result.Set(new(isWin, playerInitialRating, finishing.result));
    }

    private Pool8Parameters CreateParameters(MatchParams matchParams, MatchRecording recording, bool firstMatch)
    {
        var (clubIndex, bot) = (matchParams.clubIndex, matchParams.opponentParticipantClubMatchPlayer);
        var club = player.clubMatchModel.clubMatchConfigs[clubIndex];
        var config = scenarios.coreConfiguration;
        var rack = config.core.clubMatchBallPositionsByClub[clubIndex];
        var participants = new MatchParticipants(scenarios);
        return new Pool8Parameters
        {
            inputControllerDecoratorFactories = recording.inputControllerDecoratorFactories,
            tableVisualizationTemplatePath = scenarios.configuration.clubViews.clubViews[clubIndex].tableVisualizationPrefabPath,
            tableConfig = config.tablesConfig.clubTable,
            replayTimerController = recording.timer,
            isBall8FallMode = config.core.ball8FallModeByClub[clubIndex],
            tableDifficultyIndex = club.tableDifficultyIndex,
            playerIndex = matchParams.playerParticipantIndex,
            callingPocketType = club.callingPocketType,
            firstTurnPlayerIndex = matchParams.firstTurnPlayerIndex,
            ballPositions = rack.GetPositions(Engine.current.random),
            ballRadius = rack.GetRadius(),
            isAutoAimAvailable = config.core.autoAimAvailableByClub[clubIndex],
            aiPlayerConfig = config.core.playersAiConfigs[bot.actualClubIndex],
            autoAimAiConfig = config.core.autoAimAiConfig,
            context = new Context
            {
                headerWidgetContext = new ClubMatchHeaderWidgetContext { softCurrencyReward = club.softCurrencyReward },
                forfeit = new ClubMatchForfeit { softCurrency = club.softCurrencyPrice.amount, clubPoint = Math.Max(club.loseDiffPoints, -player.clubsModel.GetClubPoints(clubIndex)) },
                playerParticipant = participants.GeneratePlayerParticipant(matchParams.playerDeckContext),
                opponentParticipant = participants.GenerateOpponentParticipant(bot),
                prepareTableRandomSeed = matchParams.prepareTableRandomSeed,
                isPlayAssistEnabled = firstMatch,
            },
            matchControlPreferences = scenarios.matchControlPreferences,
            clubMatchTutorials = MatchContextFactory.GetClubMatchTutorials(player, clubIndex),
            externalTimer = new ExternalTimer(player.timer),
            ballAimHintsConfig = config.ballAimHintsConfig.clubBallAimHints[clubIndex],
        };
    }

    private IEnumerator PlayProcess(Billiard8Pool match, MatchParams matchParams)
    {
        var sounds = scenarios.coreConfiguration.soundsConfig;
        globalContext.soundManager.PlaySoundUi(sounds.shakeBallsSoundName, 0);
        var background = globalContext.soundManager.PlaySound(scenarios.configuration.clubViews.clubViews[matchParams.clubIndex].soundName, 0)
            .SetVolume(sounds.matchBackgroundSoundVolume).SetLooped(true);
        while (match.isGameInProcess)
        {
            yield return null;
            while (match.hasAnalyticEvents)
                scenarios.clubMatchAnalytics.SendClubMatchEvents(matchParams.matchId, matchParams.clubIndex, match.ConsumeStepAnalytics());
        }
        background.Stop();
    }

    /// <param name="playerInitialRating">Before the server has applied the result.</param>
    public sealed record Result(bool isWin, int playerInitialRating, MatchResultServerContext matchResultServerContext);
}
