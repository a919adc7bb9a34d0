/*
 * Lets the client ask for the goods of one slot, with the server answering later through the
 * result object.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.HardCurrencyBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ApplyConsumedGoods(int slotIndex, string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An iterator can't return the good itself, so it goes through result.
        /// </summary>
        IEnumerator ApplyConsumedGoods(RpcResult<IAppliedGood> result, int slotIndex, string? clientActionId);
    }
}
