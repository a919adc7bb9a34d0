/*
 * Defines the club progress state and the messages that change it. AddPoints addresses a club by
 * index, while UnlockNextClub relies on the order of clubPoints, whose length tells how many clubs
 * are unlocked.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Clubs;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddPoints(RpcBatch batch, int clubIndex, int points);
        /// <summary>
        /// Sends no index because the next club follows from the list: with three entries, clubs 0
        /// to 2 are unlocked and the next index is 3.
        /// </summary>
        void UnlockNextClub(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddPoints(int clubIndex, int points);
        void UnlockNextClub();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Can be longer than clubPoints, since locked clubs have no points entry.
    /// </summary>
    public required ClubConfig[] clubConfigs;

    /// <summary>One entry for each unlocked club.</summary>
    public required List<int> clubPoints;
}

public sealed class ClubConfig
{
    public int maxPoints;
}
