/*
 * Lets the server tell the client that this tutorial is over; the receiver's call carries no data.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SelectAssistantTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetTutorialFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetTutorialFinished();
    }
}
