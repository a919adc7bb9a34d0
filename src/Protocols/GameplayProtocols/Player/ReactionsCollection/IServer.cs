/*
 * Lets the client report a reaction as watched. The call returns no data, so the sender learns
 * nothing from it but its completion.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ReactionsCollection;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetReactionWatched(string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetReactionWatched(string reactionKey);
    }
}
