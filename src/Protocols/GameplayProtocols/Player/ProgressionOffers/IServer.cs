/*
 * Declares the client's requests on a progression offer: marking it watched and applying its
 * consumed goods.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ProgressionOffers;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string offerKey);
        IAsyncOperation<IAppliedGood[]> ApplyConsumedGoods(string offerKey, string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string offerKey);
        /// <summary>
        /// Applied goods leave through result as an array.
        /// </summary>
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood[]> result, string offerKey, string? clientActionId);
    }
}
