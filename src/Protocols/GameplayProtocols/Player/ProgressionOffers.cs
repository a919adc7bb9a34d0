/*
 * Defines the messages and state for progression offers, which are bought through an in-app
 * purchase key. The server activates, consumes or expires an offer on the client, and the client
 * marks it watched or applies the consumed goods. ServerContext keeps active and expired offers in
 * separate dictionaries by offer key.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ProgressionOffers;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ActivateOffer(RpcBatch batch, string offerKey, ServerContext.Offer offerContext);
        /// <summary>
        /// Sends no new state, so the receiver works from the offer it holds under this key.
        /// </summary>
        void ConsumeOffer(RpcBatch batch, string offerKey);
        void AddExpiredOffer(RpcBatch batch, string offerKey, ServerContext.ExpiredOffer expiredOfferContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ActivateOffer(string offerKey, ServerContext.Offer offerContext);
        void ConsumeOffer(string offerKey);
        void AddExpiredOffer(string offerKey, ServerContext.ExpiredOffer expiredOfferContext);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string offerKey);
        /// <summary>
        /// clientActionId may be null, so a receiver must cope without it.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> ApplyConsumedGoods(string offerKey, string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string offerKey);
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood[]> result, string offerKey, string? clientActionId);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, Offer> activeOffers;
    public required Dictionary<string, ExpiredOffer> expiredOffers;

    public sealed class Offer
    {
        public DateTime expirationUtc;
        public bool isWatched;
        public required string iapKey;
        /// <summary>
        /// Must be a cue, whereas additionalRewards accepts any client good.
        /// </summary>
        public required CueClientGood primaryReward;
        public required IClientGood[] additionalRewards;
    }

    /// <summary>
    /// Keeps the purchase key but no rewards or expiry time.
    /// </summary>
    public sealed class ExpiredOffer
    {
        public required string iapKey;
    }
}
