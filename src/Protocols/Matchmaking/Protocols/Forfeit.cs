/*
 * Declares the call by which a player gives up the match. The sender gets a bool, which the
 * handler supplies through RpcResult.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.Forfeit;

public interface IReliableServer : IRpcProtocol<IReliableServer.ISender, IReliableServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<bool> Forfeit();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Forfeit(RpcResult<bool> result);
    }
}
