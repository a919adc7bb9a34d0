/*
 * Defines the requests a client makes about its offer. The sender gets an operation to wait on,
 * and the receiver runs the request as a coroutine, handing back the goods through RpcResult
 * because an iterator cannot return them.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BankruptcyOffer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyGoods(string iapKey, string? clientActionId);
        IAsyncOperation SetShown();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyGoods(RpcResult<IAppliedGood[]> result, string iapKey, string? clientActionId);
        IEnumerator SetShown();
    }
}
