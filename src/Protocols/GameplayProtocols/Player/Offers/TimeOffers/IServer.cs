/*
 * Declares the client's requests on time offers: consuming one item, which yields the applied
 * goods, and marking an offer as watched.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Offers.TimeOffers;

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
        /// Goods are handed back through result, and clientActionId may be null.
        /// </summary>
        IEnumerator ConsumeOfferItem(RpcResult<IAppliedGood[]> result, string offerKey, string itemKey, string? clientActionId);
        IEnumerator SetWatched(string offerKey);
    }
}
