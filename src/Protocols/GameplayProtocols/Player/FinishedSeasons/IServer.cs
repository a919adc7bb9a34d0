/*
 * Marks a finished season as watched or consumes it by key. Only consuming returns goods, so the
 * two requests stay separate and watching alone collects nothing.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FinishedSeasons;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string seasonKey);
        IAsyncOperation<IAppliedGood[]> Consume(string seasonKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string seasonKey);
        IEnumerator Consume(RpcResult<IAppliedGood[]> result, string seasonKey);
    }
}
