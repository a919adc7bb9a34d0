/*
 * Holds the ad placement and whether entry is ready, as a marker type.
 */
namespace Common.GameplayProtocols.Player.Pve.Energy.MatchFreeAdEntry;

public sealed class ServerContext
{
    public required IState state;
    public required string placementId;

    public interface IState;

    public sealed class ReadyState : IState;

    public sealed class UnreadyState : IState;
}
