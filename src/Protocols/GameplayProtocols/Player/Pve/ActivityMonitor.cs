/*
 * Defines how a first visit to the PvE activity is recorded as watched. Client and server each
 * have a call of the same name, so the mark can travel either way, and ServerContext keeps it as a
 * flag that starts false.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.ActivityMonitor;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void MarkFirstVisitAsWatched(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void MarkFirstVisitAsWatched();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation MarkFirstVisitAsWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator MarkFirstVisitAsWatched();
    }
}

public sealed class ServerContext
{
    public bool firstVisitWatched;
}
