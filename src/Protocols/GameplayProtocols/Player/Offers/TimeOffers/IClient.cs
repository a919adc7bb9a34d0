/*
 * Declares the server-to-client messages that change time offers. A sender method takes an
 * RpcBatch first, and its receiver counterpart takes the same remaining arguments.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Offers.TimeOffers;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, string offerKey, ServerContext.ActiveOffer offerContext);
        void Deactivate(RpcBatch batch, string offerKey, ServerContext.InactiveOffer offerContext);
        void ConsumeActiveOfferItem(RpcBatch batch, string offerKey, string itemKey);
        /// <summary>
        /// The payload is the offer's inactive form, unlike Activate, which sends the full active
        /// form with expiry and rewards.
        /// </summary>
        void ConsumeActiveOffer(RpcBatch batch, string offerKey, ServerContext.InactiveOffer consumedOffer);
        /// <summary>
        /// Has the same payload type as the call above, so the method name alone tells which kind
        /// of offer was consumed.
        /// </summary>
        void ConsumeInactiveOffer(RpcBatch batch, string offerKey, ServerContext.InactiveOffer consumedOffer);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(string offerKey, ServerContext.ActiveOffer offerContext);
        void Deactivate(string offerKey, ServerContext.InactiveOffer offerContext);
        void ConsumeActiveOfferItem(string offerKey, string itemKey);
        void ConsumeActiveOffer(string offerKey, ServerContext.InactiveOffer consumedOffer);
        void ConsumeInactiveOffer(string offerKey, ServerContext.InactiveOffer consumedOffer);
    }
}
