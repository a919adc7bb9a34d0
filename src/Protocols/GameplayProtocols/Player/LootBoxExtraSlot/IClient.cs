/*
 * Declares the two argument-free calls that switch the extra slot on or off for the client.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LootBoxExtraSlot;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Carries no placement id, so the client must know it from elsewhere.
        /// </summary>
        void SetActivated(RpcBatch batch);
        void SetDeactivated(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetActivated();
        void SetDeactivated();
    }
}
