using System.Collections;
using Client.Scenarios.Matchmaking.CoreContext;
using Client.Scenarios.Pve.EpisodeMatch;
using Client.Ui.Pve;
using Common.Core.Pve.Api;
using Common.Core.Pve.Scenarios;
using Common.Scenarios.Result;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;
using LevelResult = Common.Core.Pve.Api.MatchResult;

namespace Client.Scenarios.Pve;

/// <summary>Plays the level that the server has agreed to start, and again for as long as the player tries again.</summary>
public sealed class LevelMatchScenario(LobbyMainFlowScenariosContext lobby)
{
    /// <param name="result">Of the last try.</param>
    public IEnumerator Process(ScenarioResult<LevelResult> result) => lobby.RunUndisturbed(LoadingProcess(result));

    private IEnumerator LoadingProcess(ScenarioResult<LevelResult> result)
    {
        var (menus, model) = (lobby.mainFlowMenuManager, lobby.player.pveEpisodeMatchModel);
        var showing = menus.StartShowMenu<PveLoadingMenu>();
        yield return showing.WaitFinishedProcess();
        var stash = new StashMenuPoxy<PveLoadingMenu>(menus, showing.result.handleStashMenuHandler, onStashed: showing.result.menu.ClearRack);
        while (!result.hasResult)
        {
            while (!model.running)
                yield return null;
            var (serverContext, played) = (model.matchServerContext!, new ScenarioResult<LevelResult>());
            yield return showing.result.menu.LoadMatchState();
            var context = new CoreContext.MatchContextFactory(serverContext, lobby.scenariosContext).Get();
            // the lesson is read once, however many tries the level takes
            if (context.levelKey == lobby.scenariosContext.taughtLevelKey)
                context.tutorials = [];
            lobby.scenariosContext.taughtLevelKey = context.levelKey;
            yield return CoreProcess(context, played, stash);
            if (played.GetValue().tryAgainContext is not MatchExternalProcessRunner.TryAgainContext { restartContext: MatchRequestAcceptedResult })
                result.SetResult(played.GetValue());
        }
        // what was spent at the table has been seen there: only the reward is still to be counted
        lobby.scenariosContext.lobbyTopPanelLastWatchedHardCurrencyCountRepository.Set(
            lobby.player.hardCurrencyModel.amount - result.GetValue().earnHardCurrency);
        yield return PveLoadingMenu.UnLoadMatchState();
        yield return menus.StartHideCurrentMenu(showing.result.hideMenuHandler).WaitFinishedProcess();
        if (lobby.player.pveEpisodesProgressModel.isWaitingForEpisodeFinishApply)
            yield return new EpisodeFinishScenario(lobby).Process();
    }

    private IEnumerator CoreProcess(MatchContext context, ScenarioResult<LevelResult> result, IStashMenuPoxy stashRootMenuPoxy)
    {
        var (scenarios, global) = (lobby.scenariosContext, lobby.globalContext);
        var music = global.musicController.Push(new MusicContext(scenarios.coreConfiguration.soundsConfig.matchMusicName, 1));
        var core = new CoreScenario(new CoreScenarioInputs(
            new MatchExternalProcessRunner(lobby), new DummyExternalDevelopersCommandsSender(context.levelKey),
            new MatchExternalCommandsSender(lobby.player), new MatchExternalAnalyticsSender(), new ExternalTimer(lobby.player.timer),
            scenarios.scenesLoader, scenarios.coreConfiguration, global.soundManager, global.parallelProcessor,
            lobby.coreMainScreenMenuManager, lobby.coreMenuManager, lobby.coreOverlayMenuManager, lobby.FlyingEffectsSequenceAddable,
            Orvex.Engine.current.random.CreateGenerator()));
        yield return core.Process(context, result, stashRootMenuPoxy);
        global.musicController.Pop(music);
    }
}
