/*
 * Takes the client's check-in requests. Collecting a major reward gives one applied good and a
 * minor one gives an array, and only the minor request says where it was made.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.DailyCheckIn;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched();
        IAsyncOperation<IAppliedGood> CollectMajorReward(int rewardIndex);
        IAsyncOperation<IAppliedGood[]> CollectMinorReward(int rewardIndex, AnalyticSource analyticSource);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched();
        /// <summary>
        /// The good leaves through result, since an enumerator has no return value.
        /// </summary>
        IEnumerator CollectMajorReward(RpcResult<IAppliedGood> result, int rewardIndex);
        IEnumerator CollectMinorReward(RpcResult<IAppliedGood[]> result, int rewardIndex, AnalyticSource analyticSource);
    }
}
