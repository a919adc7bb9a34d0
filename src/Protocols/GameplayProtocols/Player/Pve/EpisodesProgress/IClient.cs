/*
 * Keeps the client's episode progress up to date. Activate, UpdateProgress and NoMoreLevels take
 * the same full ActiveState rather than a difference, so a receiver can tell the cases apart by
 * the method called.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodesProgress;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        void UpdateProgress(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(RpcBatch batch, ServerContext.ActiveState activeStateContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeStateContext);
        void UpdateProgress(ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(ServerContext.ActiveState activeStateContext);
    }
}
