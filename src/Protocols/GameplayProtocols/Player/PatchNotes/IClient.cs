/*
 * Declares the server-to-client messages that mark patch notes as watched or consumed, with no
 * payload beyond the sender's batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.PatchNotes;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetWatched(RpcBatch batch);
        void SetConsumed(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetWatched();
        void SetConsumed();
    }
}
