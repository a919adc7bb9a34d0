/*
 * Defines the PvE activity's state and unlock rating, and the server message that activates it on
 * the client.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Activity;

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
    public State state;
    public int unlockRating;

    public enum State
    {
        /// <summary>
        /// Zero makes this the state of a context that never sets one.
        /// </summary>
        Killed = 0,
        Locked = 1,
        Active = 2,
    }
}
