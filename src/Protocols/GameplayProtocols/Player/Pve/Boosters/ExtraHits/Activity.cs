/*
 * Carries the lock flag of the extra hits booster and the argument-free Activate call that tells a
 * client it became active.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.Activity;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void Activate(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Activate();
    }
}

public sealed class ServerContext
{
    public bool isLocked;
}
