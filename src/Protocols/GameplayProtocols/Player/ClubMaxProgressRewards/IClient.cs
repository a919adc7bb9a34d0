/*
 * Tells the client of the two steps in a club's reward, first reached and then collected, each
 * with the index of the club.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubMaxProgressRewards;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void RewardsReached(RpcBatch batch, int clubIndex);
        void RewardsCollected(RpcBatch batch, int clubIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        void RewardsReached(int clubIndex);
        void RewardsCollected(int clubIndex);
    }
}
