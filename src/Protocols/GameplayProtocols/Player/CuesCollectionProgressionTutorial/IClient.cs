/*
 * Tells the client that the tutorial is finished; the receiver mirrors the sender's call but takes
 * no batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesCollectionProgressionTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetFinished();
    }
}
