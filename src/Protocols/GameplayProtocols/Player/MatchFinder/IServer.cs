/*
 * Declares the server calls of a match search: send the request with a token, await the outcome,
 * then ask for connection details. The first call gives no outcome, and the second gives one that
 * may be a failure.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.MatchFinder;

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SendSearchRequest(string searchToken);
        IAsyncOperation<BaseSearchResult> AwaitSearchResult();
        IAsyncOperation<MatchSessionInfo> RequestConnect();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SendSearchRequest(string searchToken);
        IEnumerator AwaitSearchResult(RpcResult<BaseSearchResult> result);
        IEnumerator RequestConnect(RpcResult<MatchSessionInfo> result);
    }
}
