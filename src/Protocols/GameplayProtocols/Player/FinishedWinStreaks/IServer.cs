/*
 * Marks a finished win streak as watched or consumes it, by id. Consuming hands back an array of
 * applied goods through the result argument; watching returns completion only.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FinishedWinStreaks;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched(string winStreakId);
        IAsyncOperation<IAppliedGood[]> Consume(string winStreakId);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched(string winStreakId);
        IEnumerator Consume(RpcResult<IAppliedGood[]> result, string winStreakId);
    }
}
