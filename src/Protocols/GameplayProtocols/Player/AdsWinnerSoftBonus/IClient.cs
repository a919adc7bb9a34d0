/*
 * Switches the bonus on or off at the client; activation brings the reward along, and deactivation
 * needs no data.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AdsWinnerSoftBonus;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ActiveContext activeContext);
        void Deactivate(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ActiveContext activeContext);
        void Deactivate();
    }
}
