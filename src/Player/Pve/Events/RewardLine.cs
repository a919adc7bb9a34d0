using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.Pve.Events.RewardLineContext;

namespace Client.Player.Pve.Events.RewardLine;

public delegate void ProgressChangedEvent(int pointsDelta, int[] newUnlockedRewardsIndexes);

public interface IModel
{
    bool running { get; }
    RunningState? runningState { get; }

    /// <summary>Of the running event.</summary>
    BaseProgress GetProgress();

    /// <inheritdoc cref="GetProgress"/>
    BaseReward[] GetRewards();
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> CollectReward(int rewardIndex);
    IAsyncOperation SetLastWatchedTokensPreview(int points);
    IAsyncOperation SetLastWatchedTokensProgress(int points);
    IAsyncOperation CloseEvent();
}

public interface IEvents
{
    event ProgressChangedEvent? onProgressChanged;
    event Action<int>? onRewardCollected;
    event Action? onStateChanged;
    event Action? onWatched;
    event Action? onLastWatchedTokensPreviewChanged;
    event Action? onLastWatchedTokensProgressChanged;
}

/// <summary>An event whose points unlock a line of rewards: the likes and the treasure.</summary>
public abstract class PlayerComponent<TClient>(PlayerContext context) : ServerRpcHandler<TClient>(context), IModel, IEvents
{
    public event ProgressChangedEvent? onProgressChanged;
    public event Action<int>? onRewardCollected;
    public event Action? onStateChanged;
    public event Action? onWatched;
    public event Action? onLastWatchedTokensPreviewChanged;
    public event Action? onLastWatchedTokensProgressChanged;

    public bool running => runningState != null;
    public abstract RunningState? runningState { get; }

    protected RunningState current => runningState ?? throw new ArgumentOutOfRangeException(nameof(runningState), "The event isn't running");

    public BaseProgress GetProgress() => current.progress;

    public BaseReward[] GetRewards() => current.rewards;

    public void UpdateProgress(int pointsDelta, int[] newUnlockedRewardsIndexes)
    {
        GetProgress().points += pointsDelta;
        GetProgress().uncollectedRewardsIndexes.AddRange(newUnlockedRewardsIndexes);
        onProgressChanged?.Invoke(pointsDelta, newUnlockedRewardsIndexes);
    }

    public void SetRewardCollected(int collectedRewardIndex)
    {
        GetProgress().uncollectedRewardsIndexes.Remove(collectedRewardIndex);
        onRewardCollected?.Invoke(collectedRewardIndex);
    }

    public void SetLastWatchedTokensPreview(int points)
    {
        GetProgress().lastWatchedTokensPreview = points;
        onLastWatchedTokensPreviewChanged?.Invoke();
    }

    public void SetLastWatchedTokensProgress(int points)
    {
        GetProgress().lastWatchedTokensProgress = points;
        onLastWatchedTokensProgressChanged?.Invoke();
    }

    protected void MarkAsWatched()
    {
        current.watched = true;
        onWatched?.Invoke();
    }

    protected void AnnounceState() => onStateChanged?.Invoke();
}
