/*
 * Declares the club-unlocking messages sent to the client. Each sender method takes an RpcBatch,
 * and the receiver method of the same name gets the remaining arguments, so the two interfaces
 * must change together. The messages match the mutable fields of ServerContext: two watched
 * indexes and one unlockable club.
 */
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
        /// Carries no index because ServerContext has room for one unlockable club at a time.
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
