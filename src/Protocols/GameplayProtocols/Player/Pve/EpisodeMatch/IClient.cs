/*
 * Tells a client that a match has begun, with everything needed to play it, and later whether it
 * was won; the receiver gets both without a batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatch;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void StartMatch(RpcBatch batch, MatchServerContext matchServerContext);
        void FinishMatch(RpcBatch batch, bool won);
    }

    public interface IReceiver : IRpcReceiver
    {
        void StartMatch(MatchServerContext matchServerContext);
        void FinishMatch(bool won);
    }
}
