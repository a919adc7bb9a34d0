/*
 * Defines the collection progression tutorial. The client reports through Watch that it was seen,
 * and the server's SetFinished message tells the client that it is finished. Neither call has
 * arguments, as the state is a single flag.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollectionProgressionTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetFinished();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Completion of this call carries no state; the finished flag has its own message,
        /// SetFinished.
        /// </summary>
        IAsyncOperation Watch();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Watch();
    }
}

public sealed class ServerContext
{
    public bool isFinished;
}
