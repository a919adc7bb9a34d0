using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.LikesEvent;
using static Common.GameplayProtocols.Player.Pve.Events.LikesEvent.ServerContext;
using static Common.GameplayProtocols.Player.Pve.Events.RewardLineContext;

namespace Client.Player.Pve.Events.LikesEvent;

public interface IController : RewardLine.IController
{
    IAsyncOperation<IAppliedGood[]> CollectRewardsAndFinish();
    IAsyncOperation MarkBadgeAsWatched();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext mirror) : RewardLine.PlayerComponent<IClient>(context), IClient.IReceiver, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public override RunningState? runningState => mirror.state as RunningState;

    public IAsyncOperation<IAppliedGood[]> CollectReward(int rewardIndex) => _server.CollectReward(rewardIndex);

    public IAsyncOperation<IAppliedGood[]> CollectRewardsAndFinish() => _server.CollectRewardsAndFinish();

    public IAsyncOperation MarkBadgeAsWatched() => _server.MarkBadgeAsWatched();

    public IAsyncOperation CloseEvent() => _server.CloseEvent();

    IAsyncOperation RewardLine.IController.SetLastWatchedTokensPreview(int points) => _server.SetLastWatchedTokensPreview(points);

    IAsyncOperation RewardLine.IController.SetLastWatchedTokensProgress(int points) => _server.SetLastWatchedTokensProgress(points);

    void IClient.IReceiver.SetProgressState(ProgressState progressStateContext) => SetState(progressStateContext);

    void IClient.IReceiver.SetLastChanceState(LastChanceState lastChanceStateContext) => SetState(lastChanceStateContext);

    void IClient.IReceiver.SetFinishedState(FinishedState finishedStateContext)
    {
        mirror.state = finishedStateContext;
        foreach (var rewardIndex in GetProgress().uncollectedRewardsIndexes.ToArray())
            SetRewardCollected(rewardIndex);
        AnnounceState();
    }

    void IClient.IReceiver.Finish(InactiveState inactiveStateContext) => SetState(inactiveStateContext);

    void IClient.IReceiver.MarkBadgeAsWatched() => MarkAsWatched();

    private void SetState(IState state)
    {
        mirror.state = state;
        AnnounceState();
    }
}
