/*
 * Tells the client that episodes have become available, with the full active state, or that one
 * episode is activated, by key. The receiver mirrors the sender without the batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Episodes;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void BecomeAvailable(RpcBatch batch, ServerContext.ActiveState activeState);
        void ActivateEpisode(RpcBatch batch, string episodeKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void BecomeAvailable(ServerContext.ActiveState activeState);
        void ActivateEpisode(string episodeKey);
    }
}
