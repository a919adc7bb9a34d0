using System.Collections;
using Client.Core.Menus;
using Client.Core.Modes;
using Client.Ui.CutScene;
using Common.Core.Visualizers.Table;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.ScenesLoader;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.Onboarding;

public sealed class IntroCutSceneScenario(LobbyMainFlowScenariosContext lobby)
{
    private bool _isSkipped;

    public IEnumerator Process()
    {
        var config = lobby.scenariosContext.configuration.introTutorial;
        return lobby.cutSceneMenuManager.Run<CutSceneMenu, CutSceneMenu.Context>(
            new(config.skipCutSceneButtonShowDelay, config.skipCutSceneFrame), PlayProcess, waitsForHiding: false);
    }

    private IEnumerator PlayProcess(CutSceneMenu menu)
    {
        var (analytics, client, startUtc) = (lobby.globalContext.analyticsSender, lobby.globalContext.clientBaseParameters, lobby.player.timer.utcNow);
        analytics.SendEvent(new CutsceneViewStartedEvent(client) { contentName = CutsceneContentName.Intro });
        var playing = menu.Play();
        yield return new Builder().AddAction(menu.skipClickRegistrator, () => Skip(menu)).Build().LoopProcess(() => playing.isFinished);
        analytics.SendEvent(new CutsceneViewFinishedEvent(client)
        {
            contentName = CutsceneContentName.Intro,
            isSkip = _isSkipped,
            durationSeconds = (float)(lobby.player.timer.utcNow - startUtc).TotalSeconds,
        });
    }

    private void Skip(CutSceneMenu menu)
    {
        menu.Skip();
        menu.DisableSkipButton();
        _isSkipped = true;
    }
}

/// <summary>The practice shot. Its table is loaded beforehand, and waits under the film.</summary>
public sealed class IntroTutorialScenario(LobbyMainFlowScenariosContext lobby)
{
    private IScene? _matchScene;

    private static BilliardTutorial lesson => BilliardTutorial.instance!;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private GlobalContext globalContext => lobby.globalContext;

    public IEnumerator PreProcess()
    {
        var (config, difficulty) = (scenarios.configuration.introTutorial, lobby.player.introTutorialModel.tableDifficulty);
        Core.Billiard.billiardParameters = new TutorialParameters
        {
            tableVisualizationTemplatePath = config.tableVisualizationPrefabPath,
            tableConfig = scenarios.coreConfiguration.tablesConfig.tutorialTable,
            tableDifficulty = new()
            {
                targetCueForceValue = difficulty.targetCueForceValue,
                targetCueAccuracyValue = difficulty.targetCueAccuracyValue,
                targetCueBounceValue = difficulty.targetCueBounceValue,
                targetCueSpinValue = difficulty.targetCueSpinValue,
            },
            context = new() { cue = GetCue() },
        };
        yield return TablePainting.Process(config.tableVisualizationPrefabPath);
        var loading = scenarios.scenesLoader.LoadSceneAdditive(config.sceneName);
        yield return loading.WaitFinishedProcess();
        _matchScene = loading.result;
    }

    public IEnumerator Process()
    {
        var scene = _matchScene ?? throw new Exception("Intro tutorial has not been prepared yet");
        var application = globalContext.pausableApplication;
        globalContext.connectionsMonitorManager.SetMatchConfig();
        lobby.player.introTutorialController.StartTutorial();
        application.onPaused.Subscribe(OnApplicationPaused);
        application.onUnpaused.Subscribe(OnApplicationUnpaused);
        globalContext.snapshotFiller.PushRootCanvas(CoreMenuMangerStaticContainer.instance!.rootCanvas);
        while (!lesson.isFinished)
        {
            yield return null;
            SendAnalytics();
        }
        globalContext.snapshotFiller.PopRootCanvas();
        application.onPaused.Unsubscribe(OnApplicationPaused);
        application.onUnpaused.Unsubscribe(OnApplicationUnpaused);

        yield return lobby.player.introTutorialController.FinishTutorial().WaitFinishedProcess();
        yield return scene.StartUnload().WaitFinishedProcess();
        globalContext.connectionsMonitorManager.SetDefaultConfig();
    }

    private Common.Core.Tutorial.Context.Cue GetCue()
    {
        // the server's charges stand for the cue's level
        var (cueKey, levelIndex) = lobby.player.introTutorialModel.cue;
        var rarity = scenarios.cueViewModel.GetCueRarityView(cueKey);
        return new()
        {
            cueKey = cueKey,
            levelIndex = levelIndex,
            cueLevelSpecification = scenarios.cueDataModel.GetLevelSpecification(cueKey, levelIndex),
            bodyBackgroundGradient = rarity.bodyBackgroundGradient,
            levelBackgroundGradient = rarity.levelBackgroundGradient,
        };
    }

    private void SendAnalytics()
    {
        while (lesson.hasAnalyticEvents)
            scenarios.introTutorialAnalytics.SendTutorialEvents(lesson.ConsumeStepAnalytics());
    }

    private void OnApplicationPaused()
    {
        lesson.SetApplicationPaused(true);
        SendAnalytics();
    }

    private void OnApplicationUnpaused(TimeSpan pause) => lesson.SetApplicationPaused(false);
}
