using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;
using static Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext;

namespace Client.Player.Pve.Events.PitfallEvent;

public delegate void ProgressChangedEvent(int winstreakDelta);

/// <summary>Progress, reward and competitors are those of a running race.</summary>
public interface IModel
{
    bool running { get; }
    bool readyToStart { get; }
    IState? state { get; }
    BaseRunningState? runningState { get; }

    Progress GetProgress();
    Reward GetReward();
    Competitors GetCompetitors();
    bool IsLost();
}

public interface IController
{
    IAsyncOperation Start();
    IAsyncOperation<HardCurrencyAppliedGood> CollectRewardsAndFinish();
    IAsyncOperation MarkInfoAsWatched();
    IAsyncOperation CloseEvent();
}

public interface IEvents
{
    event ProgressChangedEvent? onProgressChanged;
    event Action? onMembersUpdated;
    event Action? onStateChanged;
    event Action? onWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext mirror)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event ProgressChangedEvent? onProgressChanged;
    public event Action? onMembersUpdated;
    public event Action? onStateChanged;
    public event Action? onWatched;

    public bool running => runningState != null;
    public bool readyToStart => state is ReadyToStartState;
    public IState? state => mirror.state;
    public BaseRunningState? runningState => state as BaseRunningState;

    private BaseRunningState race => runningState ?? throw new ArgumentOutOfRangeException(nameof(runningState), "No race is running");

    public Progress GetProgress() => race.progress;

    public Reward GetReward() => race.reward;

    public Competitors GetCompetitors() => race.competitors;

    public bool IsLost() => state is LastChanceState { won: false } or FinishedState { won: false };

    public IAsyncOperation Start() => _server.Start();

    public IAsyncOperation<HardCurrencyAppliedGood> CollectRewardsAndFinish() => _server.CollectRewardsAndFinish();

    public IAsyncOperation MarkInfoAsWatched() => _server.MarkInfoAsWatched();

    public IAsyncOperation CloseEvent() => _server.CloseEvent();

    void IClient.IReceiver.SetReadyToStartState(ReadyToStartState readyToStartStateContext) => SetState(readyToStartStateContext);

    void IClient.IReceiver.SetProgressState(ProgressState progressStateContext) => SetState(progressStateContext);

    void IClient.IReceiver.SetLastChanceState(LastChanceState lastChanceStateContext) => SetState(lastChanceStateContext);

    void IClient.IReceiver.SetFinishedState(FinishedState finishedStateContext) => SetState(finishedStateContext);

    void IClient.IReceiver.Finish(InactiveState inactiveStateContext) => SetState(inactiveStateContext);

    void IClient.IReceiver.UpdateProgress(int winstreakDelta)
    {
        race.progress.winstreak += winstreakDelta;
        onProgressChanged?.Invoke(winstreakDelta);
    }

    void IClient.IReceiver.UpdateMembers(Dictionary<int, Member> membersContexts)
    {
        foreach (var (index, member) in membersContexts)
            race.competitors.members[index] = member;
        onMembersUpdated?.Invoke();
    }

    void IClient.IReceiver.MarkInfoAsWatched()
    {
        race.infoWatched = true;
        onWatched?.Invoke();
    }

    private void SetState(IState next)
    {
        mirror.state = next;
        onStateChanged?.Invoke();
    }
}
