/*
 * Carries the client's requests about the likes event: collecting rewards, recording what was
 * watched and closing the event. Sender calls return operations; the receiver's coroutines cannot
 * return values, so the two collecting calls hand their goods over in an RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.LikesEvent;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// One reward yields an array, so a caller must be ready for several applied goods.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> CollectReward(int rewardIndex);
        IAsyncOperation<IAppliedGood[]> CollectRewardsAndFinish();
        IAsyncOperation SetLastWatchedTokensPreview(int points);
        IAsyncOperation SetLastWatchedTokensProgress(int points);
        IAsyncOperation MarkBadgeAsWatched();
        IAsyncOperation CloseEvent();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectReward(RpcResult<IAppliedGood[]> result, int rewardIndex);
        IEnumerator CollectRewardsAndFinish(RpcResult<IAppliedGood[]> result);
        IEnumerator SetLastWatchedTokensPreview(int points);
        IEnumerator SetLastWatchedTokensProgress(int points);
        IEnumerator MarkBadgeAsWatched();
        IEnumerator CloseEvent();
    }
}
