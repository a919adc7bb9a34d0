/*
 * Tells a client when a ball enters or leaves its unwatched set; both calls give the episode key,
 * which selects the list, and the ball key within it.
 */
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
