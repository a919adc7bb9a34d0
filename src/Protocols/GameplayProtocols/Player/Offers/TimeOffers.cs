/*
 * Defines the messages and state for time-limited offers, which are addressed by offer key and
 * whose items have keys of their own. The server's calls to the client activate, deactivate and
 * consume offers, passing the new offer state where the receiver needs it. The client's calls
 * consume one item or mark an offer as watched. ServerContext keeps active and inactive offers in
 * separate dictionaries, with fewer details for the inactive ones.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Offers.TimeOffers;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, string offerKey, ServerContext.ActiveOffer offerContext);
        void Deactivate(RpcBatch batch, string offerKey, ServerContext.InactiveOffer offerContext);
        /// <summary>
        /// Sends just the two keys, so the receiver has to find the item in the offer it already
        /// holds.
        /// </summary>
        void ConsumeActiveOfferItem(RpcBatch batch, string offerKey, string itemKey);
        /// <summary>
        /// Carries an InactiveOffer although the consumed offer was active, so the receiver gets
        /// the shape used in inactiveOffers without deriving it.
        /// </summary>
        void ConsumeActiveOffer(RpcBatch batch, string offerKey, ServerContext.InactiveOffer consumedOffer);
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ConsumeOfferItem(string offerKey, string itemKey, string? clientActionId);
        IAsyncOperation SetWatched(string offerKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The return type is taken by the enumerator, so the applied goods go back through result.
        /// </summary>
        IEnumerator ConsumeOfferItem(RpcResult<IAppliedGood[]> result, string offerKey, string itemKey, string? clientActionId);
        IEnumerator SetWatched(string offerKey);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, ActiveOffer> activeOffers;
    public required Dictionary<string, InactiveOffer> inactiveOffers;

    public sealed class ActiveOffer
    {
        /// <summary>
        /// An initializer may leave this out, which yields DateTime.MinValue, a moment long past.
        /// </summary>
        public DateTime expirationUtc;
        /// <summary>
        /// May be null, so check it before reading needAfterClubWatch.
        /// </summary>
        public WatchedState? watchedState;
        public required Dictionary<string, Item> items;

        public sealed class WatchedState
        {
            /// <summary>The offer is to be shown after the next club match.</summary>
            public bool needAfterClubWatch;
        }

        public sealed class Item
        {
            public required IClientPrice price;
            public required IClientGood[] rewards;
            public bool consumed;
        }
    }

    public sealed class InactiveOffer
    {
        public required Dictionary<string, Item> items;

        /// <summary>
        /// Keeps the price alone: rewards and the consumed flag exist just on an active offer's
        /// item.
        /// </summary>
        public sealed class Item
        {
            public required IClientPrice price;
        }
    }
}

public sealed class SetWatchedFailedSoftProtocolException : SoftProtocolException;
