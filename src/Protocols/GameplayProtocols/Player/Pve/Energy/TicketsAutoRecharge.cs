/*
 * Reports how energy tickets refill over time. The context starts in one of three states, and each
 * client call carries the state that replaces it. Leaving UnavailableState has two calls, one
 * ending idle and one already recharging, so a single message covers either case.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Energy.TicketsAutoRecharge;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void BecomeAvailable(RpcBatch batch, ServerContext.IdleState state);
        void BecomeAvailableAndStartRecharge(RpcBatch batch, ServerContext.RechargingState state);
        void StartRechargeCycle(RpcBatch batch, ServerContext.RechargingState state);
        void StopRecharge(RpcBatch batch, ServerContext.IdleState state);
    }

    public interface IReceiver : IRpcReceiver
    {
        void BecomeAvailable(ServerContext.IdleState state);
        void BecomeAvailableAndStartRecharge(ServerContext.RechargingState state);
        void StartRechargeCycle(ServerContext.RechargingState state);
        void StopRecharge(ServerContext.IdleState state);
    }
}

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class UnavailableState : IState;

    public sealed class IdleState : IState;

    public sealed class RechargingState : IState
    {
        /// <summary>
        /// A moment in UTC, not a remaining span, so a countdown needs the current UTC time.
        /// </summary>
        public DateTime endUtc;
    }
}
