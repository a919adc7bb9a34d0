/*
 * Declares the offer messages sent to the client, with batched sender methods mirrored by receiver
 * methods. Activate and Deactivate carry the complete new context, so the receiver can replace the
 * old entry outright. SetWatched needs just the key, because it changes a single flag.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersOffer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, string offerKey, ServerContext.ActiveOffer offerContext);
        void Deactivate(RpcBatch batch, string offerKey, ServerContext.InactiveOffer offerContext);
        void SetWatched(RpcBatch batch, string offerKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(string offerKey, ServerContext.ActiveOffer offerContext);
        void Deactivate(string offerKey, ServerContext.InactiveOffer offerContext);
        void SetWatched(string offerKey);
    }
}
