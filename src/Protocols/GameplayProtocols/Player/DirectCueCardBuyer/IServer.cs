/*
 * Takes a purchase by slot index and a watched mark. The purchase hands its applied good back
 * through the result argument, while the watched mark returns only completion.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.DirectCueCardBuyer;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> Buy(int slotIndex);
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Buy(RpcResult<IAppliedGood> result, int slotIndex);
        IEnumerator SetWatched();
    }
}
