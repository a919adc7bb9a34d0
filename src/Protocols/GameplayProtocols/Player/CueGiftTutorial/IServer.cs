/*
 * Declares the request to consume the cue gift. It takes no arguments, so the receiver determines
 * the gift itself and hands the one applied good back through RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CueGiftTutorial;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ConsumeCueGift();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ConsumeCueGift(RpcResult<IAppliedGood> result);
    }
}
