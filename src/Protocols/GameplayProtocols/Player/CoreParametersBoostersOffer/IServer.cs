/*
 * Declares the offer requests sent to the server. SetWatched reports no data back, while
 * ApplyOfferBundle yields the applied goods, which the receiver delivers through RpcResult. A
 * bundle is found by offer key first and bundle key second.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersOffer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string offerKey);
        IAsyncOperation<IAppliedGood[]> ApplyOfferBundle(string offerKey, string bundleKey, string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string offerKey);
        IEnumerator ApplyOfferBundle(RpcResult<IAppliedGood[]> result, string offerKey, string bundleKey, string? clientActionId);
    }
}
