/*
 * Keeps the client's set of finished seasons current by season key. Add brings the whole entry,
 * while the watched and consumed messages bring only the key, so the receiver needs an entry
 * already there to flag.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FinishedSeasons;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Add(RpcBatch batch, string seasonKey, ServerContext.FinishedSeason finishedSeason);
        void Remove(RpcBatch batch, string seasonKey);
        void SetConsumed(RpcBatch batch, string seasonKey);
        void SetWatched(RpcBatch batch, string seasonKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Add(string seasonKey, ServerContext.FinishedSeason finishedSeason);
        void Remove(string seasonKey);
        void SetConsumed(string seasonKey);
        void SetWatched(string seasonKey);
    }
}
