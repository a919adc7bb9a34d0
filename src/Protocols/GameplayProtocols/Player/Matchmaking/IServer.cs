/*
 * Declares the matchmaking RPCs, from search through connection to result. Each sender call
 * returns an async operation; the receiver runs as an enumerator, which cannot return a value, so
 * it answers through RpcResult.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Matchmaking;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<BaseSearchResult> FindMatch(SearchInfo searchInfo);
        IAsyncOperation<BaseSearchResult> GetMatchSearchResult();
        IAsyncOperation<MatchSessionInfo> RequestConnect();
        IAsyncOperation<BaseMatchResult> GetMatchResult();
        /// <summary>
        /// Pairs with ServerContext.needNotifyCluster, which is set while a settled match awaits
        /// the player's confirmation.
        /// </summary>
        IAsyncOperation NotifyCluster();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator FindMatch(RpcResult<BaseSearchResult> result, SearchInfo searchInfo);
        IEnumerator GetMatchSearchResult(RpcResult<BaseSearchResult> result);
        IEnumerator RequestConnect(RpcResult<MatchSessionInfo> result);
        IEnumerator GetMatchResult(RpcResult<BaseMatchResult> result);
        IEnumerator NotifyCluster();
    }
}
