/*
 * Carries the client's requests about the treasure event: collecting a reward by index, recording
 * the points last watched, marking the info as watched and closing the event. Collecting returns
 * an array, since one reward may give several goods, and the receiver passes it through an
 * RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.TreasureEvent;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> CollectReward(int rewardIndex);
        IAsyncOperation SetLastWatchedTokensPreview(int points);
        IAsyncOperation SetLastWatchedTokensProgress(int points);
        IAsyncOperation MarkInfoAsWatched();
        IAsyncOperation CloseEvent();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectReward(RpcResult<IAppliedGood[]> result, int rewardIndex);
        IEnumerator SetLastWatchedTokensPreview(int points);
        IEnumerator SetLastWatchedTokensProgress(int points);
        IEnumerator MarkInfoAsWatched();
        IEnumerator CloseEvent();
    }
}
