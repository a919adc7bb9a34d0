/*
 * Lets a client report that the player has seen a new ball, identified by ball key alone, without
 * its episode.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeBallsWatcher;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation MarkAsWatched(string ballKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator MarkAsWatched(string ballKey);
    }
}
