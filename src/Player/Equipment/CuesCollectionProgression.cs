/*
 * Follows the player's overall cue collection progress: points, rank, stages and the rewards
 * already collected. The two controller calls only send requests and hand back the goods the
 * server answers with. The shared state changes when the server calls the receiver methods, each
 * of which writes the new value and then raises its event. Points come as a difference, while rank
 * and last watched points come as absolute values.
 */
using Common.GameplayProtocols.Player.CuesCollectionProgression;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.CuesCollectionProgression;

public interface IModel
{
    int points { get; }
    int lastWatchedPoints { get; }
    int rankIndex { get; }
    IReadOnlyCollection<int> collectedRewards { get; }
    ServerContext.Stage[] stages { get; }
    RankBonusSpecification[] ranks { get; }

    /// <summary>
    /// Rewards are identified by stage index, the same number that CollectRewards takes.
    /// </summary>
    bool ContainsInCollectedRewards(int stageIndex) => collectedRewards.Contains(stageIndex);
    int GetCueUpgradeCollectionPointsBonus(string cueKey, int upgradeLevelIndex);
}

public interface IController
{
    IAsyncOperation<IAppliedGood[]> CollectRewards(HashSet<int> stageIndexes);
    IAsyncOperation<IAppliedGood[]> ApplyWatchedProgress(int watchedPoints);
}

public interface IEvents
{
    /// <summary>
    /// Carries the points just added, not the total; read points for that.
    /// </summary>
    event Action<int>? onPointsAdded;
    event Action<HashSet<int>>? onCollectedRewardsAdded;
    event Action<int>? onRankChanged;
    event Action<int>? onLastWatchedPointsChanged;
    event Action? onRewardsListChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<int>? onPointsAdded;
    public event Action<HashSet<int>>? onCollectedRewardsAdded;
    public event Action<int>? onRankChanged;
    public event Action<int>? onLastWatchedPointsChanged;
    public event Action? onRewardsListChanged;

    public int points => state.points;
    public int lastWatchedPoints => state.lastWatchedPoints;
    public int rankIndex => state.rankIndex;
    public IReadOnlyCollection<int> collectedRewards => state.collectedRewards;
    public ServerContext.Stage[] stages => state.stages;
    public RankBonusSpecification[] ranks => state.ranks;

    /// <summary>
    /// An unknown cue key or a level index outside that cue's table throws.
    /// </summary>
    public int GetCueUpgradeCollectionPointsBonus(string cueKey, int upgradeLevelIndex) => state.cueCollectionPoints[cueKey].collectionPoints[upgradeLevelIndex];

    /// <summary>
    /// The stages are not marked as collected here, so collectedRewards stays the same until
    /// AddCollectedRewards arrives.
    /// </summary>
    public IAsyncOperation<IAppliedGood[]> CollectRewards(HashSet<int> stageIndexes) => _server.CollectRewards(stageIndexes);

    /// <summary>
    /// Leaves lastWatchedPoints as it is; SetLastWatchedPoints writes it when the server calls
    /// back.
    /// </summary>
    public IAsyncOperation<IAppliedGood[]> ApplyWatchedProgress(int watchedPoints) => _server.ApplyWatchedProgress(watchedPoints);

    void IClient.IReceiver.AddPoints(int pointsDiff)
    {
        state.points += pointsDiff;
        onPointsAdded?.Invoke(pointsDiff);
    }

    /// <summary>
    /// The union ignores indexes already present, but the event passes on the whole set received,
    /// which may include them.
    /// </summary>
    void IClient.IReceiver.AddCollectedRewards(HashSet<int> stageIndexes)
    {
        state.collectedRewards.UnionWith(stageIndexes);
        onCollectedRewardsAdded?.Invoke(stageIndexes);
    }

    void IClient.IReceiver.SetRank(int rankIndex)
    {
        state.rankIndex = rankIndex;
        onRankChanged?.Invoke(rankIndex);
    }

    void IClient.IReceiver.SetLastWatchedPoints(int points)
    {
        state.lastWatchedPoints = points;
        onLastWatchedPointsChanged?.Invoke(points);
    }

    /// <summary>
    /// Swaps the whole array, so a reference taken earlier from stages keeps showing the old list.
    /// Listeners should read the property again.
    /// </summary>
    void IClient.IReceiver.UpdateRewardsList(ServerContext.Stage[] newStages)
    {
        state.stages = newStages;
        onRewardsListChanged?.Invoke();
    }
}
