/*
 * Lets a client buy blast hit tickets with a call that names no price or amount; the receiver runs
 * as a coroutine and hands the applied good back through RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Boosters.BlastHit.TicketsBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> BuyEmptyTicketsOffer();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator BuyEmptyTicketsOffer(RpcResult<IAppliedGood> result);
    }
}
