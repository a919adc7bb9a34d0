/*
 * Declares the request that marks a cue as watched, awaited by the sender and handled in steps by
 * the receiver.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollection;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string cueKey);
    }
}
