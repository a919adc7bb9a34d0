/*
 * Declares the client side of the last chance offer, where Add carries the whole offer while
 * Recall and SetWatched carry nothing.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LastChance;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetWatched(RpcBatch batch);
        /// <summary>
        /// Names no offer, which fits a context that holds just one.
        /// </summary>
        void Recall(RpcBatch batch);
        void Add(RpcBatch batch, ServerContext.LastChance lastChance);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetWatched();
        void Recall();
        void Add(ServerContext.LastChance lastChance);
    }
}
