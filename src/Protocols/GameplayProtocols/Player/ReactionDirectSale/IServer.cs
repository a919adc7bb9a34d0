/*
 * Lets the client buy a reaction for hard currency. The sender waits for the applied good, and the
 * receiver runs as a coroutine that hands it over through RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ReactionDirectSale;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> BuyReactionByHard(string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator BuyReactionByHard(RpcResult<IAppliedGood> result, string reactionKey);
    }
}
