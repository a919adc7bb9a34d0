/*
 * Defines a single remote call, ApplyConsumedGoods: the caller awaits an array of applied goods,
 * and the handling coroutine passes that array on through an RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstIapGift;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyConsumedGoods();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood[]> result);
    }
}
