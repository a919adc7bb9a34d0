/*
 * Lets a client buy the ball removal tickets offered when it has run out. The offer in
 * ServerContext pairs a hard currency price with a good; the purchase call takes no arguments, and
 * the applied good comes back.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Boosters.BallRemoval.TicketsBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> BuyEmptyTicketsOffer();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An IEnumerator cannot return a value, so the good goes out through result.
        /// </summary>
        IEnumerator BuyEmptyTicketsOffer(RpcResult<IAppliedGood> result);
    }
}

public sealed class ServerContext
{
    public required Offer emptyTicketsOffer;

    public sealed class Offer
    {
        public required HardCurrencyClientPrice price;
        public required PveBallRemovalTicketsBoosterClientGood good;
    }
}
