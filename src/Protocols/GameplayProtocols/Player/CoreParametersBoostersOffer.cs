/*
 * Defines timed booster offers and how they change state. ServerContext keeps active and inactive
 * offers in separate dictionaries, both keyed by offer key. Activate and Deactivate each carry the
 * full context for the new state, so an offer moves between the dictionaries without the receiver
 * having to build missing data. The client can mark an offer as watched or apply one of its
 * bundles, which yields several goods.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersOffer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, string offerKey, ServerContext.ActiveOffer offerContext);
        /// <summary>
        /// Carries an InactiveOffer because that shape differs from the active one: its bundles
        /// keep just the price, and it has no expiration.
        /// </summary>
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string offerKey);
        /// <summary>
        /// Needs both keys, since bundle keys are looked up within one offer. The action id may be
        /// null, so handlers must accept its absence.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> ApplyOfferBundle(string offerKey, string bundleKey, string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string offerKey);
        /// <summary>
        /// The goods go back through result, as an IEnumerator has no return value for them.
        /// </summary>
        IEnumerator ApplyOfferBundle(RpcResult<IAppliedGood[]> result, string offerKey, string bundleKey, string? clientActionId);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// An offer key should be in one of the two dictionaries at a time, so a state change has to
    /// remove it from the other.
    /// </summary>
    public required Dictionary<string, ActiveOffer> activeOffers;
    public required Dictionary<string, InactiveOffer> inactiveOffers;

    public sealed class ActiveOffer
    {
        /// <summary>
        /// Compare with DateTime.UtcNow: DateTime comparison ignores the kind, so local time would
        /// shift the expiry by the zone offset.
        /// </summary>
        public DateTime expirationUtc;
        public required Dictionary<string, Bundle> bundles;
        public bool isWatched;

        public sealed class Bundle
        {
            public required CoreParametersBoosterClientGood primaryClientGood;
            public required LootBoxClientGood lootBoxClientGood;
            public required IapClientPrice iapPrice;
        }
    }

    public sealed class InactiveOffer
    {
        public required Dictionary<string, Bundle> bundles;

        /// <summary>
        /// A different type from ActiveOffer.Bundle, without the goods, so the two cannot be
        /// swapped.
        /// </summary>
        public sealed class Bundle
        {
            public required IapClientPrice iapPrice;
        }
    }
}

/// <summary>
/// Adds no data, so a catcher recognises this case by the exception type.
/// </summary>
public sealed class OfferIsNotActiveSoftProtocolException : SoftProtocolException;
