/*
 * Mirrors the daily check-in that the server keeps. The controller methods just send requests and
 * return their operations; the local state changes when the server calls the receiver methods,
 * which edit the ServerContext in place and then raise an event. That state is either available or
 * unavailable, and pushes other than SetNewDailyCheckIn and SetNewRewardLine need it to be
 * available.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.DailyCheckIn;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.DailyCheckIn.ServerContext;

namespace Client.Player.DailyCheckIn;

public interface IModel
{
    /// <summary>
    /// A default member of the interface, so it is reached through IModel and not through
    /// PlayerComponent itself.
    /// </summary>
    bool isActive => availableState != null;
    AvailableState? availableState { get; }
    UnavailableState? unavailableState { get; }
}

public interface IController
{
    IAsyncOperation SetWatched();

    IAsyncOperation<IAppliedGood[]> CollectMinorReward(int rewardIndex, AnalyticSource analyticSource);

    IAsyncOperation<IAppliedGood> CollectMajorReward(int rewardIndex);
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onChange;
    event Action? onMinorRewardUnlocked;
    event Action? onNewRewardWatched;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActivated;
    public event Action? onChange;
    public event Action? onMinorRewardUnlocked;
    public event Action? onNewRewardWatched;

    public AvailableState? availableState => state.state as AvailableState;
    public UnavailableState? unavailableState => state.state as UnavailableState;

    /// <summary>
    /// Throws if the state is the unavailable one, where availableState would give null.
    /// </summary>
    private AvailableState available => (AvailableState)state.state;

    public IAsyncOperation SetWatched() => _server.SetWatched();

    public IAsyncOperation<IAppliedGood[]> CollectMinorReward(int rewardIndex, AnalyticSource analyticSource) =>
        _server.CollectMinorReward(rewardIndex, analyticSource);

    public IAsyncOperation<IAppliedGood> CollectMajorReward(int rewardIndex) => _server.CollectMajorReward(rewardIndex);

    /// <summary>
    /// The receiver's methods are implemented explicitly because several share name and parameters
    /// with the controller's and differ in the return type alone.
    /// </summary>
    void IClient.IReceiver.SetNewDailyCheckIn(AvailableState availableState) => Begin(availableState);

    void IClient.IReceiver.SetNewRewardLine(AvailableState availableState) => Begin(availableState);

    void IClient.IReceiver.UnlockNextMajorReward(DateTime? newRefreshUtc)
    {
        UnlockNext(available.majorRewards, newRefreshUtc);
        onChange?.Invoke();
    }

    void IClient.IReceiver.UnlockNextMinorReward(DateTime? newRefreshUtc)
    {
        UnlockNext(available.minorRewards, newRefreshUtc);
        // A newly unlocked minor reward counts as unseen until SetWatched arrives; unlocking a
        // major one leaves the flag as it is.
        available.isWatched = false;
        onMinorRewardUnlocked?.Invoke();
    }

    void IClient.IReceiver.SetTimer(DateTime? newRefreshUtc)
    {
        available.nextRefreshUtc = newRefreshUtc;
        onChange?.Invoke();
    }

    void IClient.IReceiver.SetWatched()
    {
        available.isWatched = true;
        onNewRewardWatched?.Invoke();
    }

    /// <summary>
    /// The index refers to the array held now, so after RefreshRewards it points into the new line.
    /// </summary>
    void IClient.IReceiver.CollectMajorReward(int rewardIndex) => Collect(available.majorRewards[rewardIndex]);

    void IClient.IReceiver.CollectMinorReward(int rewardIndex) => Collect(available.minorRewards[rewardIndex]);

    void IClient.IReceiver.RefreshRewards(Reward[] minorRewards, Reward[] majorRewards)
    {
        (available.minorRewards, available.majorRewards) = (minorRewards, majorRewards);
        onChange?.Invoke();
    }

    private void Begin(AvailableState newState)
    {
        // Must be read before the state is replaced. A line that follows an active one is reported
        // as onMinorRewardUnlocked, the first after an unavailable state as onActivated.
        var wasActive = availableState != null;
        state.state = newState;
        (wasActive ? onMinorRewardUnlocked : onActivated)?.Invoke();
    }

    private void UnlockNext(Reward[] line, DateTime? newRefreshUtc)
    {
        // Unlocks the first locked reward in array order: Collected, Unlocked, Locked, Locked
        // becomes Collected, Unlocked, Unlocked, Locked. With none locked, the refresh time below
        // is still updated.
        Array.Find(line, reward => reward.rewardState == RewardState.Locked)?.rewardState = RewardState.Unlocked;
        available.nextRefreshUtc = newRefreshUtc;
    }

    private void Collect(Reward reward)
    {
        reward.rewardState = RewardState.Collected;
        onChange?.Invoke();
    }
}
