/*
 * Defines the requests a client makes during the event: starting attempts, reporting their
 * results, collecting rewards and resetting the table. Each sender method returns an operation to
 * wait on, and its receiver twin runs as a coroutine. Requests that yield goods pass them back
 * through an RpcResult placed before the other parameters.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BullsEye;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation StartFreeAttempt();
        IAsyncOperation StartPaidAttempt();
        IAsyncOperation<IAppliedGood> ApplyBoughtPaidToken();
        IAsyncOperation SetSessionInProcess(bool inProcess);
        /// <summary>
        /// Attempt starts and results are separate calls with no attempt id between them, so the
        /// receiver has to match them by its own state.
        /// </summary>
        IAsyncOperation ApplyAttemptResult(BaseAttemptResult attemptResult);
        IAsyncOperation<IAppliedGood[]> ConsumeRewards();
        IAsyncOperation<IAppliedGood[]> ConsumeDeferredRewards();
        IAsyncOperation ResetTable();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator StartFreeAttempt();
        IEnumerator StartPaidAttempt();
        IEnumerator ApplyBoughtPaidToken(RpcResult<IAppliedGood> result);
        IEnumerator SetSessionInProcess(bool inProcess);
        IEnumerator ApplyAttemptResult(BaseAttemptResult attemptResult);
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood[]> result);
        IEnumerator ConsumeDeferredRewards(RpcResult<IAppliedGood[]> result);
        IEnumerator ResetTable();
    }
}
