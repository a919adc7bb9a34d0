/*
 * Declares the two calls that collect a league outcome, one for each waiting state in
 * ActiveStateInfo. Both hand back the applied goods, which the receiver supplies through
 * RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.NewestLeagues;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyResult();
        IAsyncOperation<IAppliedGood[]> ApplyForcePromoteResult();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyResult(RpcResult<IAppliedGood[]> result);
        IEnumerator ApplyForcePromoteResult(RpcResult<IAppliedGood[]> result);
    }
}
