/*
 * Defines a single unlocked flag and the message that goes with it. Unlock has no arguments, and
 * there is no message for locking again.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CoreParametersBoostersUnlock;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Unlock(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Unlock();
    }
}

public sealed class ServerContext
{
    public bool unlocked;
}
