/*
 * Declares the client's request to mark the first visit as watched, which completes without
 * yielding a value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.ActivityMonitor;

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
