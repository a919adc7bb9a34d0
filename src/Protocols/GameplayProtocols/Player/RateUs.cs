/*
 * Keeps the watched mark of the rating prompt in step on both sides. The server's calls to the
 * client can ask for a watch or mark it as done, while the client can only report it done.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.RateUs;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetNeedWatch(RpcBatch batch);
        void SetWatched(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetNeedWatch();
        void SetWatched();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched();
    }
}
