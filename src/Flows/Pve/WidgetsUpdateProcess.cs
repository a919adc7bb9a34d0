using System.Collections;
using Client.Scenarios.Pve.Events;
using Client.Ui.Pve;
using Common.CancellationToken;
using Common.Helpers;
using QuarnMobile.Processes;

namespace Client.Scenarios.Pve;

/// <summary>Keeps the home's posters in step with their events. They stand still while another screen covers them, and show what happened afterwards.</summary>
internal sealed class WidgetsUpdateProcess(LobbyMainFlowScenariosContext lobby, HomeSectionWidget home)
{
    private readonly CancellationToken _left = new();
    private readonly List<IProcessHandler> _running = [];
    private readonly HardCurrencyUpdateScenario _hardCurrencyUpdateScenario = new(lobby, home);
    private readonly RewardLinePreviewUpdateScenario _likesPreviewUpdateScenario = new(lobby, home, RewardLine.Likes(lobby), home.likesPreview, pointsFly: true);
    private readonly RewardLinePreviewUpdateScenario _treasurePreviewUpdateScenario = new(
        lobby, home, RewardLine.Treasure(lobby), home.treasurePreview, pointsFly: false);
    private readonly PitfallPreviewUpdateScenario _pitfallPreviewUpdateScenario = new(lobby, home);
    private CancellationToken _covered = new();
    private IProcessHandler? _matchRewards;
    private int _locksCounter;

    private CancellationToken animationToken => new(_left, _covered);

    /// <summary>For as long as the home's own process lasts.</summary>
    public IEnumerator Run(IEnumerator process)
    {
        UpdateScenario[] updaters = [_hardCurrencyUpdateScenario, _likesPreviewUpdateScenario, _treasurePreviewUpdateScenario, _pitfallPreviewUpdateScenario];
        foreach (var updater in updaters)
        {
            updater.Subscribe();
            Start(FollowProcess(updater));
        }
        Start(CancelWhenLockedProcess());
        yield return process;
        _left.CancelRequest();
        yield return WaitFor(_running);
        Array.ForEach(updaters, updater => updater.Unsubscribe());
    }

    /// <summary>A process that ends within its frame disturbs nothing.</summary>
    public IEnumerator Locked(IEnumerator process)
    {
        _locksCounter++;
        yield return process;
        _locksCounter--;
    }

    /// <summary>Shows what a match has changed, one thing after the other.</summary>
    public void ShowMatchRewards(long earnedHardCurrency)
    {
        _hardCurrencyUpdateScenario.OnHardCurrencyChanged(earnedHardCurrency);
        var hasFirstStage = _hardCurrencyUpdateScenario.isDirty || _likesPreviewUpdateScenario.isDirty;
        var treasureDelay = _treasurePreviewUpdateScenario.isDirty && hasFirstStage ? HomeSectionWidget.RewardsSecondStageDelay : 0;
        _matchRewards = Start(WaitFor(
        [
            Start(ForceUpdate(_hardCurrencyUpdateScenario, 0)),
            Start(ForceUpdate(_likesPreviewUpdateScenario, HomeSectionWidget.RewardEffectsDelay)),
            Start(ForceUpdate(_treasurePreviewUpdateScenario, treasureDelay)),
            Start(ForceUpdate(_pitfallPreviewUpdateScenario, treasureDelay + HomeSectionWidget.EventRewardsPreviewUpdateDelay))
        ]));
    }

    private static IEnumerator WaitFor(List<IProcessHandler> processes)
    {
        while (processes.Exists(process => process.state != ProcessState.Finished))
            yield return null;
    }

    private IProcessHandler Start(IEnumerator process)
    {
        var handler = lobby.globalContext.parallelProcessor.StartProcess(() => process);
        _running.Add(handler);
        return handler;
    }

    private IEnumerator FollowProcess(UpdateScenario updater)
    {
        while (!_left.IsCancellationRequested())
        {
            if (_locksCounter == 0 && _matchRewards is null or { state: ProcessState.Finished } && updater.isDirty)
                yield return updater.CheckDirty(animationToken);
            yield return null;
        }
    }

    private IEnumerator ForceUpdate(UpdateScenario updater, float delay)
    {
        if (!updater.isDirty)
            yield break;
        var token = animationToken;
        yield return CoroutineHelper.WaitForSeconds(delay, token);
        yield return updater.CheckDirty(token);
    }

    private IEnumerator CancelWhenLockedProcess()
    {
        for (var wasLocked = false; !_left.IsCancellationRequested();)
        {
            if (_locksCounter > 0 && !wasLocked)
            {
                _covered.CancelRequest();
                _covered = new();
            }
            wasLocked = _locksCounter > 0;
            yield return null;
        }
    }
}
