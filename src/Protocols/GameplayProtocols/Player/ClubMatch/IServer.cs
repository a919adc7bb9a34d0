/*
 * Takes a club match through its calls: StartMatch returns what is needed to play, replay items
 * can be sent in groups, and FinishMatch trades the client's result for the rewards.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMatch;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<MatchStartServerContext> StartMatch(int clubIndex);
        IAsyncOperation AddBinaryReplayHistoryItems(byte[][] binaryReplayHistoryItems);
        IAsyncOperation<MatchResultServerContext> FinishMatch(MatchResultClientContext matchResultClientContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The two calls with an answer get an RpcResult to put it in, as a coroutine cannot return
        /// it.
        /// </summary>
        IEnumerator StartMatch(RpcResult<MatchStartServerContext> result, int clubIndex);
        IEnumerator AddBinaryReplayHistoryItems(byte[][] binaryReplayHistoryItems);
        IEnumerator FinishMatch(RpcResult<MatchResultServerContext> result, MatchResultClientContext matchResultClientContext);
    }
}
