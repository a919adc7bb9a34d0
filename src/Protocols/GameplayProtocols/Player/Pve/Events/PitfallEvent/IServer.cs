/*
 * Carries the client's requests to start the pitfall event, collect its reward, mark the info as
 * watched and close it. Only collecting yields a value, which the receiver's coroutine hands over
 * through an RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Events.PitfallEvent;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Start();
        IAsyncOperation<HardCurrencyAppliedGood> CollectRewardsAndFinish();
        IAsyncOperation MarkInfoAsWatched();
        IAsyncOperation CloseEvent();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Start();
        IEnumerator CollectRewardsAndFinish(RpcResult<HardCurrencyAppliedGood> result);
        IEnumerator MarkInfoAsWatched();
        IEnumerator CloseEvent();
    }
}
