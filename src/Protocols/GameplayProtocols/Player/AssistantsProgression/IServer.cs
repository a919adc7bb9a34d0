/*
 * Lets the client claim a reward by assistant and index, and store the points it last showed. A
 * claim yields the applied reward, which the receiver passes through RpcResult; the other call
 * yields no value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsProgression;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedReward> ClaimReward(string assistantKey, int rewardIndex);
        IAsyncOperation SetLastWatchedPoints(string assistantKey, int points);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ClaimReward(RpcResult<IAppliedReward> result, string assistantKey, int rewardIndex);
        IEnumerator SetLastWatchedPoints(string assistantKey, int points);
    }
}
