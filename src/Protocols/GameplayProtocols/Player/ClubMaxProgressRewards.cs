/*
 * Handles the rewards for reaching the top of a club's progress. RewardsReached tells the client
 * that a club's rewards are due, Collect claims them and returns the goods applied, and
 * RewardsCollected tells that they were taken. All of these name the club by its index, which is
 * also the position in clubRewards.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> Collect(int clubIndex);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Collect(RpcResult<IAppliedGood[]> result, int clubIndex);
    }
}

public sealed class ServerContext
{
    /// <summary>By the index of the club.</summary>
    public required Rewards[] clubRewards;

    /// <summary>
    /// An index here that is missing from collectedClubIndexes has rewards waiting: with 0 and 1
    /// reached and 0 collected, club 1 is open.
    /// </summary>
    public required List<int> reachedClubIndexes;
    public required List<int> collectedClubIndexes;

    public sealed class Rewards
    {
        public required AvatarClientGood avatar;
    }
}
