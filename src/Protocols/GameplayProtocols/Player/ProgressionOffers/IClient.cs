/*
 * Declares the server-to-client messages that change progression offers, addressed by offer key.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ProgressionOffers;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ActivateOffer(RpcBatch batch, string offerKey, ServerContext.Offer offerContext);
        void ConsumeOffer(RpcBatch batch, string offerKey);
        /// <summary>
        /// Sends the reduced expired form, so rewards must be read from the active offer before it
        /// is dropped.
        /// </summary>
        void AddExpiredOffer(RpcBatch batch, string offerKey, ServerContext.ExpiredOffer expiredOfferContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ActivateOffer(string offerKey, ServerContext.Offer offerContext);
        void ConsumeOffer(string offerKey);
        void AddExpiredOffer(string offerKey, ServerContext.ExpiredOffer expiredOfferContext);
    }
}
