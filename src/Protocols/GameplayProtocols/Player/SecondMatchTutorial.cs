/*
 * Keeps one finished flag for this tutorial and lets the server tell the client, in a batch, that
 * it is over.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SecondMatchTutorial;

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

public sealed class ServerContext
{
    public bool isFinished;
}
