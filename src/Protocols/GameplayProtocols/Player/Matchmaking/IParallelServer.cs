/*
 * Declares the RPC that asks to cancel a match search, apart from the IServer calls; the sender's
 * operation yields no value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Matchmaking;

public interface IParallelServer : IRpcProtocol<IParallelServer.ISender, IParallelServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation RequestSearchCancellation();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator RequestSearchCancellation();
    }
}
