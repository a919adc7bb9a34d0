/*
 * Keeps the client's number of purchases current: the context holds the count, and changes to it
 * are pushed in a batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IapPurchasesCounter;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void IapPurchasesCounterChanged(RpcBatch batch, int iapBoughtCount);
    }

    public interface IReceiver : IRpcReceiver
    {
        void IapPurchasesCounterChanged(int iapBoughtCount);
    }
}

public sealed class ServerContext
{
    public int iapPurchasesCount;
}
