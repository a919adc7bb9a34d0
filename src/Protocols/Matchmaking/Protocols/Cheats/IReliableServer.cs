/*
 * Declares the request that ends a match on demand. The client passes the desired outcome as one
 * context object, and the receiver handles it in a coroutine without returning a value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.Cheats;

public interface IReliableServer : IRpcProtocol<IReliableServer.ISender, IReliableServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ForcedFinishMatch(ForcedFinishMatchContext forcedFinishMatchContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ForcedFinishMatch(ForcedFinishMatchContext forcedFinishMatchContext);
    }
}
