/*
 * Sends soft currency changes to the client as differences, while the context holds the full
 * amount.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SoftCurrency;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// A balance of 100 with a delta of -30 becomes 70, so applying a call twice would
        /// miscount.
        /// </summary>
        void Change(RpcBatch batch, long delta);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Change(long delta);
    }
}

public sealed class ServerContext
{
    public long amount;
}
