/*
 * Declares the two requests on an accrual, both addressed by its id. Consume answers with an array
 * of applied goods through an RpcResult, while Watch only reports that it has completed.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.GoodAccruals;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> Consume(string accrualId);
        IAsyncOperation Watch(string accrualId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Consume(RpcResult<IAppliedGood[]> result, string accrualId);
        IEnumerator Watch(string accrualId);
    }
}
