/*
 * Tells the client when its spending total changes and when that total has been sent on.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Carries the whole total, so the receiver can overwrite its value instead of adding.
        /// </summary>
        void IapPurchasesRevenueChanged(RpcBatch batch, float iapPurchasesTotalAmount);
        void IapPurchasesTotalAmountSent(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void IapPurchasesRevenueChanged(float iapPurchasesTotalAmount);
        void IapPurchasesTotalAmountSent();
    }
}
