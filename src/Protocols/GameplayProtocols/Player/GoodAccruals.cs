/*
 * Manages goods credited to a player under string ids. The server adds, removes and marks accruals
 * on the client through batched calls, and the client asks to watch or consume one by its id.
 * Consuming brings back the goods applied, while watching brings back only completion.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.GoodAccruals;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Add(RpcBatch batch, string accrualId, ServerContext.GoodAccrual goodAccrual);
        void Remove(RpcBatch batch, string accrualId);
        void SetWatched(RpcBatch batch, string accrualId);
        void SetConsumed(RpcBatch batch, string accrualId);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Add(string accrualId, ServerContext.GoodAccrual goodAccrual);
        void Remove(string accrualId);
        void SetWatched(string accrualId);
        void SetConsumed(string accrualId);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> Consume(string accrualId);
        IAsyncOperation Watch(string accrualId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Consume(RpcResult<IAppliedGood[]> result, string accrualId);
        IEnumerator Watch(string accrualId);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Keyed by accrual id; a GoodAccrual does not store its own id, which is why the calls pass it
    /// separately.
    /// </summary>
    public required Dictionary<string, GoodAccrual> goodAccruals;

    public sealed class GoodAccrual
    {
        public DateTime creationUtc;
        /// <summary>
        /// Both times are UTC, so compare them with DateTime.UtcNow.
        /// </summary>
        public DateTime expirationUtc;
        public required string message;
        /// <summary>
        /// Consumed and watched are independent flags, each with its own call.
        /// </summary>
        public bool consumed;
        public bool watched;
        public required IClientGood[] goods;
    }
}
