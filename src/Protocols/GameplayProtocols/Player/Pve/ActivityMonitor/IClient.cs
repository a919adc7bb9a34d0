/*
 * Declares the server-to-client message that marks the first visit as watched, with no arguments
 * beyond the batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.ActivityMonitor;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void MarkFirstVisitAsWatched(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void MarkFirstVisitAsWatched();
    }
}
