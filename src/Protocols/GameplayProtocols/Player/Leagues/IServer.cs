using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Leagues;

/// <summary>
/// ApplyResults takes no arguments from the caller; the receiver gets a result object through which
/// to hand back the applied goods.
/// </summary>
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyResults();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyResults(RpcResult<IAppliedGood[]> result);
    }
}
