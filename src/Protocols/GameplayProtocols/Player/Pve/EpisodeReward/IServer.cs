/*
 * Lets the client collect an episode's reward by its key. The sender gets an operation that yields
 * the applied good; the receiver runs as a coroutine, which cannot return a value, so it takes an
 * RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeReward;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> CollectReward(string episodeKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectReward(RpcResult<IAppliedGood> result, string episodeKey);
    }
}
