/*
 * Declares the requests to collect stage rewards and to report watched points. Both yield an array
 * of applied goods, which the sender awaits and the receiver delivers through RpcResult. Stages
 * are named by index, so both sides need the same stage order.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollectionProgression;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> CollectRewards(HashSet<int> stageIndexes);
        IAsyncOperation<IAppliedGood[]> ApplyWatchedProgress(int watchedPoints);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectRewards(RpcResult<IAppliedGood[]> result, HashSet<int> stageIndexes);
        IEnumerator ApplyWatchedProgress(RpcResult<IAppliedGood[]> result, int watchedPoints);
    }
}
