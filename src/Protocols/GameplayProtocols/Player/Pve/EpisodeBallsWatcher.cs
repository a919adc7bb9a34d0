/*
 * Keeps track of new balls the player has not looked at yet. The server adds and removes entries
 * by episode and ball, and the client reports a ball as seen through MarkAsWatched.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeBallsWatcher;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddUnwatchedNewBall(RpcBatch batch, string episodeKey, string ballKey);
        void RemoveUnwatchedNewBall(RpcBatch batch, string episodeKey, string ballKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddUnwatchedNewBall(string episodeKey, string ballKey);
        void RemoveUnwatchedNewBall(string episodeKey, string ballKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Gives the ball key without its episode, while unwatchedNewBalls is grouped by episode,
        /// so the entry must be searched for.
        /// </summary>
        IAsyncOperation MarkAsWatched(string ballKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator MarkAsWatched(string ballKey);
    }
}

public sealed class ServerContext
{
    /// <summary>By the key of the episode.</summary>
    public required Dictionary<string, List<string>> unwatchedNewBalls;
}
