/*
 * Sends single changes of the reward track to the client instead of the whole context. Sender
 * methods take a batch and return nothing, and the receiver gets the same arguments without the
 * batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.GeneralProgressRewards;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetRewardCollected(RpcBatch batch, int index);
        void SetRewardOpened(RpcBatch batch, int index);
        void SetMaxAchievedPoints(RpcBatch batch, int points);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetRewardCollected(int index);
        void SetRewardOpened(int index);
        void SetMaxAchievedPoints(int points);
    }
}
