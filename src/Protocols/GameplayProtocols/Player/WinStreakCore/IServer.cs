/*
 * Declares the player's win streak requests. Each sender method starts an async operation and its
 * receiver twin runs as a coroutine, given an RpcResult first when a value must be returned.
 * Requests tied to a schedule carry its key, whereas those that settle a match carry none.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WinStreakCore;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// May yield several goods for one stage.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> CollectStageReward(string scheduleKey, int stageIndex);
        IAsyncOperation SetStartWinStreakMenuWatched(string scheduleKey);
        IAsyncOperation PurchaseLife(string scheduleKey);
        IAsyncOperation<string> StartPvpMatch(string scheduleKey);
        /// <summary>
        /// The result's type must be tested, since only AppliedMatchResult has gains.
        /// </summary>
        IAsyncOperation<BaseMatchResult> ApplyMatchResult();
        IAsyncOperation NotifyCluster();
        IAsyncOperation FinishMissingMatch();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectStageReward(RpcResult<IAppliedGood[]> result, string scheduleKey, int stageIndex);
        IEnumerator SetStartWinStreakMenuWatched(string scheduleKey);
        IEnumerator PurchaseLife(string scheduleKey);
        IEnumerator StartPvpMatch(RpcResult<string> result, string scheduleKey);
        IEnumerator ApplyMatchResult(RpcResult<BaseMatchResult> result);
        IEnumerator NotifyCluster();
        IEnumerator FinishMissingMatch();
    }
}
