using System.Collections;
using Client.PvpClubMatch;
using Client.Scenarios.ClubMatch;
using Client.Scenarios.Matchmaking.CoreContext;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.Root;
using Common.Core.Pool8.Scenarios;
using Common.Core.Visualizers.Table;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Exceptions;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;
using ServerContext = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;

namespace Client.Scenarios.Matchmaking;

/// <summary>Plays one live match whose game has begun, from loading its scene to the end of its connection.</summary>
/// <param name="stashRootMenuPoxy">Of the menu that would cover the table.</param>
public sealed class MatchScenario(
    LobbyMainFlowScenariosContext lobby, Match match, IStashMenuPoxy stashRootMenuPoxy, MatchAnalytics analytics, MatchScenario.BaseContext context)
{
    private GlobalContext globalContext => lobby.globalContext;

    /// <summary>A connection that ends otherwise than with the match is thrown.</summary>
    public IEnumerator Process(ScenarioResult<Result> scenarioResult)
    {
        var connection = match.connectionMonitorModel;
        if (connection.isDisconnected)
            throw new InvalidOperationException("Match disconnected");

        globalContext.connectionsMonitorManager.SetMatchConfig();
        var matchContext = context.CreateMatchContext(lobby.scenariosContext);
        yield return TablePainting.Process(matchContext.tableVisualizationPrefabPath);
        var loading = lobby.scenariosContext.scenesLoader.LoadSceneAdditive(Pool8Scene.Name);
        yield return loading.WaitFinishedProcess();
        stashRootMenuPoxy.Stash();
        lobby.cheatMatchHolderContainer.SetMatchHolder(new CheatsMatchHolder(match));
        yield return CoreProcess(matchContext);
        lobby.cheatMatchHolderContainer.SetMatchHolder(null);
        stashRootMenuPoxy.UnStash();
        loading.result.StartUnload();
        globalContext.connectionsMonitorManager.SetDefaultConfig();

        if (connection is { isDisconnected: true, isDisconnectedWithSuccessMatchFinished: false })
            connection.disconnectException.Rethrow();
        var server = context.initialServerContext;
        scenarioResult.SetResult(new Result(
            Opponent.Of(server.opponentProfile),
            new LocalPlayer(server.assistant?.assistant is { } assistant ? new(assistant.key, assistant.isEnoughCharge) : null)));
    }

    private IEnumerator CoreProcess(BaseMatchContext matchContext)
    {
        var (scenarios, model) = (lobby.scenariosContext, new ExternalModel(match));
        var config = scenarios.coreConfiguration;
        var music = globalContext.musicController.Push(new MusicContext(config.soundsConfig.matchMusicName, 1));
        var core = new CoreScenario(new CoreScenarioInputs(
            model, new ExternalCommandConsumer(match.commandsStream.controller), new ExternalCommandsSender(match), model,
            new ExternalTimer(lobby.player.timer), model, model, model, model, config.soundsConfig, globalContext.soundManager,
            globalContext.parallelProcessor, lobby.coreMainScreenMenuManager, lobby.coreMenuManager, config.balls, config.cuesConfig,
            config.core.pocketsHighlight, scenarios.matchControlPreferences, new ExternalAnalytics(model, analytics)));
        yield return core.Process(matchContext);
        globalContext.musicController.Pop(music);
    }

    /// <summary>What kind of match it is.</summary>
    public abstract record BaseContext(ServerContext initialServerContext)
    {
        public abstract BaseMatchContext CreateMatchContext(ScenariosContext scenarios);
    }

    public sealed record ClubMatchContext(
        ServerContext initialServerContext, int clubIndex, BaseMatchContext.ForfeitContext forfeitContext, BaseMatchContext.RewardContext rewardContext)
        : BaseContext(initialServerContext)
    {
        public override BaseMatchContext CreateMatchContext(ScenariosContext scenarios)
            => MatchContextFactory.Get(initialServerContext, scenarios, clubIndex, forfeitContext, rewardContext);
    }

    public sealed record Result(Opponent opponent, LocalPlayer localPlayer);

    public sealed record LocalPlayer(LocalPlayer.Assistant? assistant)
    {
        public sealed record Assistant(string key, bool isEnoughCharge);
    }

    private sealed class ExternalAnalytics(IExternalMatchStateModel matchStateModel, MatchAnalytics analytics) : IExternalAnalytics
    {
        public void SendAction(BaseAction baseAction) => analytics.SendAction(baseAction, matchStateModel.stateId);
    }
}
