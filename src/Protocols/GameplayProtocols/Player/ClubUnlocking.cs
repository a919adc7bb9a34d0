/*
 * Handles the unlocking of clubs by two conditions, club points and the level of the cue
 * collection. The server names the club that can be unlocked or withdraws it, and the client
 * answers with SetClubUnlocked. For each condition both sides also pass on the highest club index
 * whose condition the player has watched. ServerContext holds the thresholds, the club on offer
 * and the cues that drop in each club.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubUnlocking;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetRatingConditionWatchedMaxClubIndex(RpcBatch batch, int clubIndex);
        void SetCuesCollectionLevelConditionWatchedMaxClubIndex(RpcBatch batch, int clubIndex);
        void UnlockableClubSet(RpcBatch batch, UnlockableClub unlockableClub);
        /// <summary>
        /// Takes no club, as at most one is on offer at a time; it corresponds to unlockableClub
        /// being null.
        /// </summary>
        void UnlockableClubReset(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetRatingConditionWatchedMaxClubIndex(int clubIndex);
        void SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex);
        void UnlockableClubSet(UnlockableClub unlockableClub);
        void UnlockableClubReset();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetRatingConditionWatchedMaxClubIndex(int clubIndex);
        IAsyncOperation SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex);
        /// <summary>
        /// Has no index, so the club meant is the one on offer in unlockableClub.
        /// </summary>
        IAsyncOperation SetClubUnlocked();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetRatingConditionWatchedMaxClubIndex(int clubIndex);
        IEnumerator SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex);
        IEnumerator SetClubUnlocked();
    }
}

public sealed class ServerContext
{
    public required ClubConfig[] clubConfigs;
    public UnlockableClub? unlockableClub;

    /// <summary>By the index of the club.</summary>
    public required Dictionary<int, string[]> droppableCues;

    /// <summary>
    /// One index covers all clubs up to it: 3 stands for clubs 0 to 3. The two conditions are
    /// tracked apart, as they can be watched at different times.
    /// </summary>
    public int ratingConditionWatchedMaxClubIndex;
    public int cuesCollectionLevelConditionWatchedMaxClubIndex;
}

public sealed class ClubConfig
{
    public int totalClubPointsToUnlock;
    public int cuesCollectionLevelToUnlock;
}

public sealed class UnlockableClub
{
    public int clubIndex;
    /// <summary>
    /// Sent along with the club, so UnlockableClubSet brings the cues without a look into
    /// ServerContext.droppableCues.
    /// </summary>
    public required string[] droppableCues;
}
