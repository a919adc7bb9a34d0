/*
 * Wraps the wheel state, whose concrete type tells its availability.
 */
namespace Common.GameplayProtocols.Player.SpinWheel;

public sealed class ServerContext
{
    public required BaseServerStateContext serverStateContext;
}
