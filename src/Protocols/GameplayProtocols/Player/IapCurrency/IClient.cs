/*
 * Keeps the client's list of unconsumed purchases current, one key per call.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IapCurrency;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddIap(RpcBatch batch, string iapKey);
        /// <summary>
        /// A key may stand in the list more than once, so it doesn't single out one purchase.
        /// </summary>
        void RemoveIap(RpcBatch batch, string iapKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddIap(string iapKey);
        void RemoveIap(string iapKey);
    }
}
