/*
 * Defines progress through the cue collection: points, reward stages and ranks with bonuses. Cues
 * give points by level, stages unlock at point thresholds, and collected stages are remembered by
 * index. The server's messages keep the client's points, rank and stages current, while the client
 * asks to collect rewards or reports watched progress. Both requests return applied goods.
 */
using System.Collections;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollectionProgression;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// A difference to add, unlike SetLastWatchedPoints, which sets a value outright; applying
        /// it twice would count the points twice.
        /// </summary>
        void AddPoints(RpcBatch batch, int pointsDiff);
        void AddCollectedRewards(RpcBatch batch, HashSet<int> stageIndexes);
        void SetRank(RpcBatch batch, int rankIndex);
        void SetLastWatchedPoints(RpcBatch batch, int points);
        /// <summary>
        /// Replaces the stages while collectedRewards still holds indexes, so a changed order would
        /// make those indexes point to other rewards.
        /// </summary>
        void UpdateRewardsList(RpcBatch batch, ServerContext.Stage[] newStages);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddPoints(int pointsDiff);
        void AddCollectedRewards(HashSet<int> stageIndexes);
        void SetRank(int rankIndex);
        void SetLastWatchedPoints(int points);
        void UpdateRewardsList(ServerContext.Stage[] newStages);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// A set rules out asking for the same stage twice in one request.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> CollectRewards(HashSet<int> stageIndexes);
        IAsyncOperation<IAppliedGood[]> ApplyWatchedProgress(int watchedPoints);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectRewards(RpcResult<IAppliedGood[]> result, HashSet<int> stageIndexes);
        /// <summary>
        /// Goods go back through result, because the IEnumerator cannot return them.
        /// </summary>
        IEnumerator ApplyWatchedProgress(RpcResult<IAppliedGood[]> result, int watchedPoints);
    }
}

public sealed class ServerContext
{
    public int points;
    /// <summary>
    /// The gap to points is progress not yet watched: 120 points with 100 last watched leaves 20 to
    /// show.
    /// </summary>
    public int lastWatchedPoints;
    /// <summary>
    /// Position in ranks, so it must stay below the length of that array.
    /// </summary>
    public int rankIndex;

    /// <summary>Indexes of stages.</summary>
    public required HashSet<int> collectedRewards;

    public required Stage[] stages;
    public required RankBonusSpecification[] ranks;
    public required Dictionary<string, CueCollectionPoints> cueCollectionPoints;

    public sealed class Stage
    {
        /// <summary>
        /// Threshold to compare with the points total of ServerContext.
        /// </summary>
        public int pointsToUnlock;
        public required IClientGood reward;
    }
}

public sealed class CueCollectionPoints
{
    /// <summary>By the index of the level that the cue reaches.</summary>
    public required int[] collectionPoints;
}

public sealed class RankBonusSpecification
{
    public float force;
    public float accuracy;
    public float bounce;
    public float spin;

    /// <summary>
    /// Builds a new specification and changes neither input, so bonuses do not pile up on the
    /// stored cue. For example, a cue force of 1.5 and a bonus force of 0.25 give 1.75. Results are
    /// not clamped, and any other member of the new object keeps its default.
    /// </summary>
    public CueLevelSpecification AddTo(CueLevelSpecification cue) =>
        new() { force = cue.force + force, accuracy = cue.accuracy + accuracy, bounce = cue.bounce + bounce, spin = cue.spin + spin };
}
