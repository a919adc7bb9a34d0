/*
 * Lets the client report that the offer was seen and ask for its goods, which come back as an
 * array.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.StarterPack;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The action id may be null, so a receiver must cope without it.
        /// </summary>
        IAsyncOperation<IAppliedGood[]> ApplyGoods(string? clientActionId);
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyGoods(RpcResult<IAppliedGood[]> result, string? clientActionId);
        IEnumerator SetWatched();
    }
}
