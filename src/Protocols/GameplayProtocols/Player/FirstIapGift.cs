/*
 * Offers a gift tied to the player's first purchase. The client is told when the gift is reached,
 * when its reward changes and when it is disabled, and it collects through one request that
 * returns the applied goods.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstIapGift;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetReached(RpcBatch batch);
        void Disable(RpcBatch batch);
        void SetNewReward(RpcBatch batch, IClientGood reward);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetReached();
        void Disable();
        void SetNewReward(IClientGood reward);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes no argument because there is at most one active gift; the result is an array
        /// although the context holds a single reward.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> ApplyConsumedGoods();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood[]> result);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null when no gift is active.
    /// </summary>
    public ActiveContext? activeContext;

    public sealed class ActiveContext
    {
        public required IClientGood reward;

        /// <summary>The player has made a purchase and may collect the gift.</summary>
        public bool isReached;
    }
}
