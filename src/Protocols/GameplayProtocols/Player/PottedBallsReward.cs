/*
 * Defines the messages and state for a loot box reward earned by potting balls. ServerContext
 * holds one state object whose concrete type tells the stage: unavailable, collecting, ready to
 * consume or waiting for a refresh. The server moves the client between stages by sending the new
 * state object, and the client claims through ApplyConsumedGoods.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.PottedBallsReward;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetCollectingPottedBalls(RpcBatch batch, ServerContext.CollectingPottedBallsStateContext collectingPottedBallsStateContext);
        void SetConsumeAvailable(RpcBatch batch, ServerContext.ConsumeAvailableStateContext consumeAvailableStateContext);
        void SetWaitUntilRefresh(RpcBatch batch, ServerContext.WaitUntilRefreshContext waitUntilRefreshContext);
        /// <summary>
        /// Sends a loot box without a state object, so by itself it names no stage.
        /// </summary>
        void SetNewReward(RpcBatch batch, LootBoxClientGood lootBoxClientGood);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetCollectingPottedBalls(ServerContext.CollectingPottedBallsStateContext collectingPottedBallsStateContext);
        void SetConsumeAvailable(ServerContext.ConsumeAvailableStateContext consumeAvailableStateContext);
        void SetWaitUntilRefresh(ServerContext.WaitUntilRefreshContext waitUntilRefreshContext);
        void SetNewReward(LootBoxClientGood lootBoxClientGood);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ApplyConsumedGoods();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// A single good comes back through result, not an array.
        /// </summary>
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood> result);
    }
}

public sealed class ServerContext
{
    public required BaseStateContext stateContext;

    public abstract class BaseStateContext;

    /// <summary>
    /// Has no loot box, and IClient has no call that carries it.
    /// </summary>
    public sealed class UnavailableStateContext : BaseStateContext;

    /// <summary>
    /// Shared by the stages that have a reward, so code can read the loot box without knowing which
    /// of them is current.
    /// </summary>
    public abstract class GoodStateContext : BaseStateContext
    {
        public required LootBoxClientGood lootBoxGood;
    }

    public sealed class CollectingPottedBallsStateContext : GoodStateContext
    {
        /// <summary>
        /// Progress towards requiredBallsCount: 3 of 10 leaves 7. Both default to 0, so guard a
        /// division by the required count.
        /// </summary>
        public int pottedBallsCount;
        public int requiredBallsCount;
    }

    public sealed class ConsumeAvailableStateContext : GoodStateContext;

    public sealed class WaitUntilRefreshContext : GoodStateContext
    {
        public DateTime refreshTimeUtc;
    }
}
