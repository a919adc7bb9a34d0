/*
 * Hands the tutorial state to the client as one whole object, which the sender puts into a batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstLeagueTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetState(RpcBatch batch, IState stateContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetState(IState stateContext);
    }
}
