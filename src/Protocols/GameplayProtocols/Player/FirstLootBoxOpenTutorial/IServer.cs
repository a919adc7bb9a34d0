/*
 * Declares two reward requests, a plain one and one for hard, that both pick by index. The caller
 * awaits a single applied good, and the handling coroutine supplies it through the RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstLootBoxOpenTutorial;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ConsumeRewards(int index);
        IAsyncOperation<IAppliedGood> ConsumeRewardsForHard(int index);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood> result, int index);
        IEnumerator ConsumeRewardsForHard(RpcResult<IAppliedGood> result, int index);
    }
}
