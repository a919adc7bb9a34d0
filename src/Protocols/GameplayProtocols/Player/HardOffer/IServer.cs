/*
 * Lets the client claim the goods of an offer purchase and report that the offer was watched.
 * ApplyGoods brings back the applied good, while SetWatched merely completes.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.HardOffer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<HardCurrencyAppliedGood> ApplyGoods(string iapKey, string? clientActionId);
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The good goes back through result, as an iterator can't return it.
        /// </summary>
        IEnumerator ApplyGoods(RpcResult<HardCurrencyAppliedGood> result, string iapKey, string? clientActionId);
        IEnumerator SetWatched();
    }
}
