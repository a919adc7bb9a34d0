/*
 * Declares the request that applies a premium ticket purchase: the sender's operation yields the
 * applied good, which the receiver's coroutine delivers through RpcResult. The client action id is
 * optional on both sides.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WheelTicketsBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ApplyPremiumTicket(string? clientActionId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyPremiumTicket(RpcResult<IAppliedGood> result, string? clientActionId);
    }
}
