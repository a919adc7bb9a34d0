/*
 * Describes a track of rewards tied to points. The client collects one by its index and gets the
 * applied good back, while the server reports collected and opened rewards and the highest points
 * through batched calls. The rewards sit in an array, so changing its order changes what an index
 * means.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.GeneralProgressRewards;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetRewardCollected(RpcBatch batch, int index);
        void SetRewardOpened(RpcBatch batch, int index);
        void SetMaxAchievedPoints(RpcBatch batch, int points);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetRewardCollected(int index);
        /// <summary>
        /// Opened and collected are separate notices, so handling one does not cover the other.
        /// </summary>
        void SetRewardOpened(int index);
        void SetMaxAchievedPoints(int points);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> CollectReward(int index);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectReward(RpcResult<IAppliedGood> result, int index);
    }
}

public sealed class ServerContext
{
    /// <summary>By rising points.</summary>
    public required BaseReward[] rewards;

    public int maxAchievedPoints;

    public abstract class BaseReward
    {
        public int requiredPoints;
        public required IClientGood good;
    }

    /// <summary>
    /// Has no collected flag, so test for AvailableReward before reading isCollected.
    /// </summary>
    public sealed class UnavailableReward : BaseReward;

    public sealed class AvailableReward : BaseReward
    {
        public bool isCollected;
    }
}
