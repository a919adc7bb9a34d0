using System.Collections;
using Client.Ui.Pve.Treasure;
using Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.Pve.Events;

internal sealed class TreasureEventScenario(LobbyMainFlowScenariosContext lobby)
    : RewardLineScenario<PveTreasureEventMenu, TreasureIslandEventWidget>(lobby, RewardLine.Treasure(lobby))
{
    protected override IEnumerator LifeCycleProcess()
    {
        if (!line.model.runningState!.watched)
        {
            var marking = lobby.player.pveTreasureEventController.MarkInfoAsWatched();
            yield return ShowInfoMenuProcess();
            yield return marking.WaitFinishedProcess();
        }
        var clicks = DeclareChestClicks().Build();
        var view = line.viewModel.CreateActiveView();
        yield return widget.PlayStateAnimation(view, this);
        yield return MarkProgressAsSeen(view.progressView.points);
        yield return clicks.LoopProcess(() => isLeft, () =>
        {
            if (isDirty)
                Refresh();
        });
    }

    protected override IEnumerator ShowInfoMenuProcess()
    {
        lobby.PlaySound(sounds => sounds.treasureIslandsStartSoundName);
        return base.ShowInfoMenuProcess();
    }

    private Builder DeclareChestClicks()
    {
        var clicks = DeclareClicks();
        foreach (var (index, chest) in widget.rewardWidgets.Index())
            clicks.AddAction(chest.rewardInfoClickRegistrator, () => RewardInfoClickProcess(index, chest))
                .AddAction(chest.rewardCollectClickRegistrator, () => RewardCollectClickProcess(index));
        return clicks;
    }

    private IEnumerator RewardInfoClickProcess(int rewardIndex, RewardWidget chest)
    {
        if (CanCollect(rewardIndex))
            return RewardCollectClickProcess(rewardIndex);
        ShowRewardToolTip(chest.rewardToolTipSetup, rewardIndex);
        return widget.animationsWidget.PlayRewardClick(rewardIndex);
    }

    private IEnumerator RewardCollectClickProcess(int rewardIndex)
    {
        if (CanCollect(rewardIndex))
            yield return CollectProcess<ProgressStoppedSoftProtocolExecption>(rewardIndex, () => widget.animationsWidget.PlayRewardOpen(rewardIndex));
    }

    private bool CanCollect(int rewardIndex) => line.model.runningState is not ServerContext.FinishedState && line.viewModel.IsUncollectedReward(rewardIndex);
}
