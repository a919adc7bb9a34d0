/*
 * Keeps the client's set of accruals up to date one entry at a time. Add brings the whole accrual
 * along with its id, while the other calls need only the id to find the entry.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.GoodAccruals;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Add(RpcBatch batch, string accrualId, ServerContext.GoodAccrual goodAccrual);
        void Remove(RpcBatch batch, string accrualId);
        void SetWatched(RpcBatch batch, string accrualId);
        void SetConsumed(RpcBatch batch, string accrualId);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Add(string accrualId, ServerContext.GoodAccrual goodAccrual);
        void Remove(string accrualId);
        void SetWatched(string accrualId);
        void SetConsumed(string accrualId);
    }
}
