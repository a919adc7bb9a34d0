using System.Collections;
using Client.Core;
using Common.Core.Common.Api;
using Common.Core.Configuration;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Visualizers.Table;
using Common.FlyingEffects;
using Common.Scenarios.Result;
using Common.ScenesLoader;
using Common.Sounds;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pve.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Plays one level, from loading its scene to unloading it.</summary>
public sealed class CoreScenario(CoreScenarioInputs inputs)
{
    /// <param name="stashRootMenuPoxy">Of the menu that would cover the table.</param>
    public IEnumerator Process(MatchContext matchContext, ScenarioResult<MatchResult> scenarioResult, IStashMenuPoxy stashRootMenuPoxy)
    {
        inputs.soundManager.LoadSoundBank(inputs.soundsConfig.coreSoundBankName);
        inputs.soundManager.LoadSoundBank(inputs.soundsConfig.pveSoundBankName);
        yield return TablePainting.Process(matchContext.tableVisualizationPrefabPath, isGutterHidden: true);
        var loading = inputs.scenesLoader.LoadSceneAdditive(Root.SceneName);
        yield return loading.WaitFinishedProcess();

        var root = Root.Find() ?? throw new InvalidOperationException("Scene root object not found");
        var match = root.match = new PveMatch(matchContext, root.stage, inputs.coreConfiguration, inputs.soundManager,
            inputs.externalCommandsSender, inputs.externalAnalyticsSender, inputs.random);
        var context = new CoreScenarioContext(inputs, root, match);
        stashRootMenuPoxy.Stash();
        var guiClosed = new CancellationToken();
        var gui = new ProcessSlot(inputs.parallelProcessor);
        gui.Start(new GuiScenario(context).Process(guiClosed));

        while (!context.isOver)
        {
            match.Tick(root.frame.unscaledDeltaTime);
            yield return null;
        }
        yield return FinishMatchProcess(context, scenarioResult);

        stashRootMenuPoxy.UnStash();
        guiClosed.CancelRequest();
        while (gui.isActive)
            yield return null;
        match.Deinitialize();
        inputs.soundManager.UnloadSoundBank(inputs.soundsConfig.coreSoundBankName);
        inputs.soundManager.UnloadSoundBank(inputs.soundsConfig.pveSoundBankName);
        yield return loading.result.StartUnload().WaitFinishedProcess();
    }

    /// <summary>The result is written while the winner's message plays.</summary>
    private IEnumerator FinishMatchProcess(CoreScenarioContext context, ScenarioResult<MatchResult> scenarioResult)
    {
        var (components, runner, metrics) = (context.components, inputs.externalProcessRunner, context.match.GetMetrics());
        var (isWinner, isForfeit) = (components.sessionResult == true, components.sessionResult == null);

        // nobody can play on while the server is asked
        components.controlState.SetState(Components.ControlState.State.Disabled);
        yield return runner.ApplyMatchResultProcess(isWinner, isForfeit, metrics);
        while (components.winnerToShow.hasWinner)
            yield return null;
        yield return runner.ShowMetaEvents();

        var tryAgain = new ScenarioResult<ITryAgainContext>();
        if (!isWinner && !isForfeit)
        {
            yield return runner.TryAgainProcess(tryAgain, new(
                [.. components.matchGoals.goals.Select(goal => new GoalContext(goal.currentCount, goal.targetCount, context.views.GetMatchGoalView(goal).targetIcon))]));
        }
        scenarioResult.SetResult(new MatchResult(tryAgain.hasResult ? tryAgain.GetValue() : null,
            isWinner ? components.matchMetricsRewardsCalculator.GetEarnHardCurrency(metrics.unspentAttemptsCount) : 0));
    }
}

/// <summary>What a level is handed by the flow that starts it.</summary>
/// <param name="coreMainScreenMenuManager">For its screen.</param>
/// <param name="coreMenuManager">For the dialogs that the player opens.</param>
/// <param name="coreOverlayMenuManager">For those that come by themselves.</param>
public record CoreScenarioInputs(
    IExternalProcessRunner externalProcessRunner,
    IExternalDevelopersCommandsSender externalDevelopersCommandsSender,
    IExternalCommandsSender externalCommandsSender,
    IExternalAnalyticsSender externalAnalyticsSender,
    IExternalTimer externalTimer,
    IScenesLoader scenesLoader,
    CoreConfiguration coreConfiguration,
    ISoundManager soundManager,
    ParallelProcessor parallelProcessor,
    IMenuManager coreMainScreenMenuManager,
    IMenuManager coreMenuManager,
    IMenuManager coreOverlayMenuManager,
    IFlyingEffectsSequenceAddable flyingEffectsSequenceAddable,
    Random random)
{
    public SoundsConfig soundsConfig => coreConfiguration.soundsConfig;
}

public sealed record CoreScenarioContext : CoreScenarioInputs
{
    public CoreScenarioContext(CoreScenarioInputs inputs, Root root, PveMatch match) : base(inputs)
        => (this.root, this.match, views) = (root, match, new ViewModel(match));

    public Root root { get; }
    public PveMatch match { get; }
    public ViewModel views { get; }
    public ComponentsContainer components => match.components;
    public bool isOver => components.sessionResult != null || components.forfeit.isRequested;

    public void PlaySound(string name) => soundManager.PlaySound(name, 0);

    /// <summary>Ends when it has landed.</summary>
    public IEnumerator Fly(FlyingEffectType type, Transform start, Transform finish, int itemsCount)
    {
        var hasLanded = false;
        flyingEffectsSequenceAddable.AddEffect(
            new() { FlyingEffectType = type, startTransform = start, finishTransform = finish, itemsCount = itemsCount, onFinished = () => hasLanded = true });
        while (!hasLanded)
            yield return null;
    }
}

public sealed class Root : MatchRoot
{
    public const string SceneName = "Pve";

    /// <summary>The level that is played here, once it has begun.</summary>
    public PveMatch? match { get; internal set; }

    public static void Define(Scenes scenes) => scenes.Define(SceneName, static () => [Nodes.New(out Root _).sceneObject]);

    public static Root? Find() => Find<Root>();
}
