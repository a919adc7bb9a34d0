/*
 * Declares the calls that push event changes to the client. Every sender method queues into an
 * RpcBatch and has a receiver twin with the same arguments minus the batch, so both must change
 * together.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.VipBrawl.Facade;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetState(RpcBatch batch, ServerContext.BaseStateInfo state);
        void SetPassPurchased(RpcBatch batch);
        /// <summary>
        /// A null key means no crown.
        /// </summary>
        void SetCurrentCrown(RpcBatch batch, string? crownKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetState(ServerContext.BaseStateInfo state);
        void SetPassPurchased();
        void SetCurrentCrown(string? crownKey);
    }
}
