/*
 * Tells a client how its bonus level progress changes. The sender methods take an RpcBatch plus
 * the new state, and the receiver methods take the same state without the batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelsProgress;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        void UpdateProgress(RpcBatch batch, ServerContext.ActiveState activeStateContext);
        /// <summary>
        /// NoMoreLevelsState has no fields, so the call itself is the whole message.
        /// </summary>
        void NoMoreLevels(RpcBatch batch, ServerContext.NoMoreLevelsState noMoreLevelsStateStateContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate(ServerContext.ActiveState activeStateContext);
        void UpdateProgress(ServerContext.ActiveState activeStateContext);
        void NoMoreLevels(ServerContext.NoMoreLevelsState noMoreLevelsStateStateContext);
    }
}
