/*
 * Pushes the new readiness of the ad entry to a client; the receiver gets the state without the
 * sender's batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Energy.MatchFreeAdEntry;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void UpdateState(RpcBatch batch, ServerContext.IState state);
    }

    public interface IReceiver : IRpcReceiver
    {
        void UpdateState(ServerContext.IState state);
    }
}
