/*
 * Follows a player through the win streak event: its current state, lives, streak count, stage
 * rewards and running match. Requests go to the server and change nothing locally; pushes arrive
 * through IClient.IReceiver and edit the shared ServerContext. A push about progress goes through
 * active, so it needs an ActiveState and otherwise throws WrongStateException before an event is
 * raised. Activate, Deactivate and OnInactiveBecameAvailable replace the state as a whole through
 * SetState.
 */
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.GameplayProtocols.Player.WinStreakCore;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext;
using static Common.GameplayProtocols.Player.WinStreakCore.ServerContext.ActiveState;

namespace Client.Player.WinStreakCore;

public interface IModel
{
    int minimumRequiredClubPoints { get; }
    BaseState currentState { get; }

    /// <summary>A search or a match has been started, and its end not yet confirmed.</summary>
    bool hasMath { get; }

    /// <summary>
    /// To be read while hasMath is true; without a match it throws.
    /// </summary>
    string currentMatchWinStreakKey { get; }

    TState GetTypedState<TState>() where TState : BaseState;
    /// <summary>
    /// The check to make before GetTypedState, which throws on a mismatch.
    /// </summary>
    bool IsStateCurrent<TState>() where TState : BaseState;
}

public interface IController
{
    IAsyncOperation SetStartWinStreakMenuWatched(string scheduleKey);
    IAsyncOperation<IAppliedGood[]> CollectStageReward(string scheduleKey, int stageIndex);

    /// <returns>The token for the match finder.</returns>
    IAsyncOperation<string> StartPvpMatch(string scheduleKey);

    IAsyncOperation<BaseMatchResult> ApplyMatchResult();
    IAsyncOperation NotifyCluster();
    IAsyncOperation FinishMissingMatch();
}

public interface IHardBuyer
{
    IAsyncOperation PurchaseLife(string scheduleKey);
}

public interface IEvents
{
    /// <summary>
    /// Raised when the state object is replaced, not when lives, streak count or a stage reward
    /// change within it.
    /// </summary>
    event Action? onWinStreakChanged;
    event Action? onStartMenuWatched;
    event Action? onLivesChanged;
    event Action? onStreakCountChanged;
    event Action? onRewardsChanged;
}

/// <summary>
/// Carries the wanted and the actual type in Data, since the message text is the same for each
/// case.
/// </summary>
public sealed class WrongStateException<TState> : Exception
{
    public WrongStateException(BaseState currentState) : base("Wrong current state") =>
        (Data["targetState"], Data["currentState"]) = (typeof(TState), currentState.GetType());
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IHardBuyer, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onWinStreakChanged;
    public event Action? onStartMenuWatched;
    public event Action? onLivesChanged;
    public event Action? onStreakCountChanged;
    public event Action? onRewardsChanged;

    public int minimumRequiredClubPoints => state.minimumRequiredClubPoints;
    public BaseState currentState => state.currentState;
    public bool hasMath => state.currentMatch != null;
    public string currentMatchWinStreakKey => state.currentMatch!.winStreakKey;

    private ActiveState active => GetTypedState<ActiveState>();

    /// <summary>
    /// A subclass of TState is accepted too. The result is the live state object and not a copy, so
    /// later pushes show in it until SetState puts another in its place.
    /// </summary>
    public TState GetTypedState<TState>() where TState : BaseState => currentState as TState ?? throw new WrongStateException<TState>(currentState);

    public bool IsStateCurrent<TState>() where TState : BaseState => currentState is TState;

    public IAsyncOperation SetStartWinStreakMenuWatched(string scheduleKey) => _server.SetStartWinStreakMenuWatched(scheduleKey);

    public IAsyncOperation<IAppliedGood[]> CollectStageReward(string scheduleKey, int stageIndex) => _server.CollectStageReward(scheduleKey, stageIndex);

    public IAsyncOperation<string> StartPvpMatch(string scheduleKey) => _server.StartPvpMatch(scheduleKey);

    public IAsyncOperation<BaseMatchResult> ApplyMatchResult() => _server.ApplyMatchResult();

    public IAsyncOperation NotifyCluster() => _server.NotifyCluster();

    public IAsyncOperation FinishMissingMatch() => _server.FinishMissingMatch();

    /// <summary>
    /// The life is not added here: currentLives moves when the server pushes AddLife or a new
    /// state.
    /// </summary>
    public IAsyncOperation PurchaseLife(string scheduleKey) => _server.PurchaseLife(scheduleKey);

    /// <summary>
    /// Null clears the match and turns hasMath false. No event is raised, so read hasMath at the
    /// moment it is needed.
    /// </summary>
    void IClient.IReceiver.InMatchChanged(ServerContext.Match? matchContext) => state.currentMatch = matchContext;

    void IClient.IReceiver.Activate(ActiveState activeState) => SetState(activeState);

    void IClient.IReceiver.Deactivate(BaseState nextState) => SetState(nextState);

    void IClient.IReceiver.OnInactiveBecameAvailable(BaseState nextState) => SetState(nextState);

    void IClient.IReceiver.SetStartMenuWatched()
    {
        active.isStartMenuWatched = true;
        onStartMenuWatched?.Invoke();
    }

    void IClient.IReceiver.ConsumeLife() => ChangeLives(-1);

    void IClient.IReceiver.AddLife() => ChangeLives(1);

    void IClient.IReceiver.IncrementStreakCount()
    {
        active.streakCount++;
        onStreakCountChanged?.Invoke();
    }

    void IClient.IReceiver.UnlockStageReward(int stageIndex) => SetRewardState(stageIndex, new StagesReward.ReadyToCollectState());

    void IClient.IReceiver.SetStageRewardCollected(int stageIndex) => SetRewardState(stageIndex, new StagesReward.CollectedState());

    /// <summary>
    /// Swaps in a whole new set and raises no event; onRewardsChanged comes from SetRewardState.
    /// </summary>
    void IClient.IReceiver.RefreshRewards(StagesReward stagesReward) => active.stagesReward = stagesReward;

    void IClient.IReceiver.RefreshAttemptPrice(HardCurrencyClientPrice price) => active.attemptHardPrice = price;

    private void SetState(BaseState newState)
    {
        state.currentState = newState;
        onWinStreakChanged?.Invoke();
    }

    private void ChangeLives(int delta)
    {
        // With 3 lives, ConsumeLife leaves 2 and AddLife makes 4.
        active.currentLives += delta;
        onLivesChanged?.Invoke();
    }

    /// <summary>
    /// The stage index is used directly to find the entry in rewards, and one that is not there
    /// throws before the event. Only the entry's state is replaced.
    /// </summary>
    private void SetRewardState(int stageIndex, StagesReward.IState rewardState)
    {
        active.stagesReward.rewards[stageIndex].state = rewardState;
        onRewardsChanged?.Invoke();
    }
}
