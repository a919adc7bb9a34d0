/*
 * Defines two server-to-client messages that switch the premium nickname on and off, and the flag
 * that holds its state, which is false until set.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.PremiumNickname;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch);
        void Deactivate(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate();
        void Deactivate();
    }
}

public sealed class ServerContext
{
    public bool isActive;
}
