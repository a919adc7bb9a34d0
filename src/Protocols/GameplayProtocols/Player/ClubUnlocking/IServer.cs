/*
 * Declares the requests by which the client reports watched conditions and an unlocked club. The
 * sender gets an IAsyncOperation it can wait on, while the receiver handles the call as an
 * IEnumerator, so handling may span several steps. Both sides must keep the same names and
 * arguments.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ClubUnlocking;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetRatingConditionWatchedMaxClubIndex(int clubIndex);
        IAsyncOperation SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex);
        /// <summary>
        /// Takes no club index, so the handler has to find the club from its own state.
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
