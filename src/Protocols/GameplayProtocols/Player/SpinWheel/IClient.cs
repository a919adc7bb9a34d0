/*
 * Brings spin wheel changes to the client. SetAvailable delivers the complete available state, and
 * the Change calls then replace single parts of it with new values, not differences.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SpinWheel;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetAvailable(RpcBatch batch, AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(RpcBatch batch, DateTime nextRotationUtc);
        void ChangeFreeSpins(RpcBatch batch, int freeSpinCount);
        /// <summary>
        /// Both arrays are passed, even if just one of them differs.
        /// </summary>
        void ChangeRewards(RpcBatch batch, Reward[] basicRewards, Reward[] premiumRewards);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetAvailable(AvailableServerStateContext availableServerStateContext);
        void ChangeNextRotationUtc(DateTime nextRotationUtc);
        void ChangeFreeSpins(int freeSpinCount);
        void ChangeRewards(Reward[] basicRewards, Reward[] premiumRewards);
    }
}
