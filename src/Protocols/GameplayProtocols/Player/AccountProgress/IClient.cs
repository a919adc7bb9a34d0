/*
 * Pushes account progress to the client; level and experience travel in one object, so the
 * receiver need not add up deltas.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AccountProgress;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void UpdateProgress(RpcBatch batch, ProgressContext progressContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        void UpdateProgress(ProgressContext progressContext);
    }
}
