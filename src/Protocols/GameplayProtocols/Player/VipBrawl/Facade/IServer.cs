/*
 * Declares the requests a client makes about the event. The sender returns async operations, while
 * the receiver handles each request as a coroutine. An iterator cannot have out parameters or
 * return a plain value, so requests that yield one hand the receiver an RpcResult of the same
 * type.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<string> StartMatch();
        /// <summary>
        /// Returns a base type: check for AppliedMatchResult before reading won or the delta.
        /// </summary>
        IAsyncOperation<BaseMatchResult> ApplyMatchResult();
        IAsyncOperation NotifyCluster();
        IAsyncOperation FinishMissingMatch();
        IAsyncOperation ApplyPurchase();
        IAsyncOperation<BaseEventResult> ApplyEventResult();
        IAsyncOperation<LeaderboardData> GetLeaderboardData();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator StartMatch(RpcResult<string> result);
        IEnumerator ApplyMatchResult(RpcResult<BaseMatchResult> result);
        IEnumerator NotifyCluster();
        IEnumerator FinishMissingMatch();
        IEnumerator ApplyPurchase();
        IEnumerator ApplyEventResult(RpcResult<BaseEventResult> result);
        IEnumerator GetLeaderboardData(RpcResult<LeaderboardData> result);
    }
}
