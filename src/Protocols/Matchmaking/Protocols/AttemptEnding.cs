/*
 * Lets a client report that an attempt timed out or was watched to its end. Both requests return
 * only completion, and carry a stateId that ties the report to one state.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.AttemptEnding;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetTimeoutReached(int stateId);
        IAsyncOperation SetAttemptWatched(int stateId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetTimeoutReached(int stateId);
        IEnumerator SetAttemptWatched(int stateId);
    }
}
