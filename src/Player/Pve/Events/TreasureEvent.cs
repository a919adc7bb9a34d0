using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;
using static Common.GameplayProtocols.Player.Pve.Events.TreasureEvent.ServerContext;
using static Common.GameplayProtocols.Player.Pve.Events.RewardLineContext;

namespace Client.Player.Pve.Events.TreasureEvent;

public interface IController : RewardLine.IController
{
    IAsyncOperation MarkInfoAsWatched();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext mirror) : RewardLine.PlayerComponent<IClient>(context), IClient.IReceiver, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public override RunningState? runningState => mirror.state as RunningState;

    public IAsyncOperation<IAppliedGood[]> CollectReward(int rewardIndex) => _server.CollectReward(rewardIndex);

    public IAsyncOperation MarkInfoAsWatched() => _server.MarkInfoAsWatched();

    public IAsyncOperation CloseEvent() => _server.CloseEvent();

    IAsyncOperation RewardLine.IController.SetLastWatchedTokensPreview(int points) => _server.SetLastWatchedTokensPreview(points);

    IAsyncOperation RewardLine.IController.SetLastWatchedTokensProgress(int points) => _server.SetLastWatchedTokensProgress(points);

    void IClient.IReceiver.SetProgressState(ProgressState progressStateContext) => SetState(progressStateContext);

    void IClient.IReceiver.SetLastChanceState(LastChanceState lastChanceStateContext) => SetState(lastChanceStateContext);

    void IClient.IReceiver.SetFinishedState(FinishedState finishedStateContext) => SetState(finishedStateContext);

    void IClient.IReceiver.Finish(InactiveState inactiveStateContext) => SetState(inactiveStateContext);

    void IClient.IReceiver.MarkInfoAsWatched() => MarkAsWatched();

    void IClient.IReceiver.UpdateRewards(Reward[] newRewards) => current.rewards = newRewards;

    private void SetState(IState state)
    {
        mirror.state = state;
        AnnounceState();
    }
}
