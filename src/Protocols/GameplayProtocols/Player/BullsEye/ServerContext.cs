/*
 * Wraps the event state, whose concrete class tells available from unavailable.
 */
namespace Common.GameplayProtocols.Player.BullsEye;

public sealed class ServerContext
{
    public required BaseServerStateContext serverStateContext;
}
