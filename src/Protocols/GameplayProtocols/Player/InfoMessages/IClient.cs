/*
 * Pushes changes of the player's messages to the client, each aimed at one message id.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.InfoMessages;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The id goes separately because Message doesn't hold it, and without it the later calls
        /// couldn't find the message.
        /// </summary>
        void Add(RpcBatch batch, string messageId, ServerContext.Message message);
        void Remove(RpcBatch batch, string messageId);
        void SetWatched(RpcBatch batch, string messageId);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Add(string messageId, ServerContext.Message message);
        void Remove(string messageId);
        void SetWatched(string messageId);
    }
}
