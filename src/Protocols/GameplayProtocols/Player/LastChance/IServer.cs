/*
 * Declares the server side of the last chance offer: marking it watched for a season, and applying
 * its purchase for an array of goods.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.LastChance;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string seasonKey);
        IAsyncOperation<IAppliedGood[]> ApplyPurchase();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string seasonKey);
        /// <summary>
        /// An iterator cannot return the goods, so they go through result.
        /// </summary>
        IEnumerator ApplyPurchase(RpcResult<IAppliedGood[]> result);
    }
}
