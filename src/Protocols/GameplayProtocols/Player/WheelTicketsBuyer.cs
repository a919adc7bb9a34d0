/*
 * Describes the ticket offer inside the premium wheel and the request that applies it. The context
 * supplies the price and the good, and ApplyPremiumTicket yields what was actually applied.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WheelTicketsBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The id may be null, so the receiver cannot rely on it to identify a request.
        /// </summary>
        IAsyncOperation<IAppliedGood> ApplyPremiumTicket(string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyPremiumTicket(RpcResult<IAppliedGood> result, string? clientActionId);
    }
}

public sealed class ServerContext
{
    public required Item purchaseInsidePremiumWheel;

    public sealed class Item
    {
        public required IapClientPrice price;
        public required WheelTicketsClientGood good;
    }
}
