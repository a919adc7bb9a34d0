/*
 * Requests that the client makes about its slot loot boxes. A sender call returns an async
 * operation, while its receiver namesake runs as a coroutine and hands any applied good back
 * through the RpcResult, its first parameter.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SlotLootBoxes;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation StartUnlockingLootBox(int index);
        IAsyncOperation<IAppliedGood> ConsumeRewards(int index);
        IAsyncOperation<IAppliedGood> ConsumeRewardsForHard(int index);
        /// <summary>
        /// Needs no index, since the context has room for one overflow slot at most.
        /// </summary>
        IAsyncOperation<IAppliedGood> ConsumeOverflowRewardsForHard();
        IAsyncOperation RefuseOverflowRewards();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator StartUnlockingLootBox(int index);
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood> result, int index);
        IEnumerator ConsumeRewardsForHard(RpcResult<IAppliedGood> result, int index);
        IEnumerator ConsumeOverflowRewardsForHard(RpcResult<IAppliedGood> result);
        IEnumerator RefuseOverflowRewards();
    }
}
