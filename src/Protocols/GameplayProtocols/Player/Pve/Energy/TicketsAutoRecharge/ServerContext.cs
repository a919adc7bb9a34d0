/*
 * Models energy refill as unavailable, idle or recharging; the end time exists just while a
 * recharge is running.
 */
namespace Common.GameplayProtocols.Player.Pve.Energy.TicketsAutoRecharge;

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class UnavailableState : IState;

    public sealed class IdleState : IState;

    public sealed class RechargingState : IState
    {
        public DateTime endUtc;
    }
}
