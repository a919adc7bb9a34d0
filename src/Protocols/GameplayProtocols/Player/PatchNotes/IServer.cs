/*
 * Declares the client's requests on patch notes. Consume yields an array of applied goods, while
 * SetWatched yields no value and just completes.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.PatchNotes;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> Consume();
        IAsyncOperation SetWatched();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Consume(RpcResult<IAppliedGood[]> result);
        IEnumerator SetWatched();
    }
}
