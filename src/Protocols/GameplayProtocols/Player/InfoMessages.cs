/*
 * Delivers messages to the player and tracks which were watched. The context holds them by id, and
 * the server's Add, Remove and SetWatched calls carry changes to the client. Watch goes the other
 * way, when the client reports a message as seen.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.InfoMessages;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Watch(string messageId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Watch(string messageId);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// The id is only the key here and isn't repeated inside Message, so calls pass it alongside.
    /// </summary>
    public required Dictionary<string, Message> messages;

    public sealed class Message
    {
        public required IContent content;
        public DateTime creationUtc;
        public DateTime expirationUtc;
        public bool isWatched;

        /// <summary>
        /// An empty marker: readers must test the type, and a new kind needs a branch wherever
        /// content is read.
        /// </summary>
        public interface IContent;

        public sealed class LocalizationKey : IContent
        {
            public required string key;
        }

        public sealed class PlainText : IContent
        {
            public required string text;
        }
    }
}
