/*
 * Lets a client finish its episode and receive the reward; the call does not name the episode, and
 * the good returns through RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeFinish;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> ApplyEpisodeFinish();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyEpisodeFinish(RpcResult<IAppliedGood> result);
    }
}
