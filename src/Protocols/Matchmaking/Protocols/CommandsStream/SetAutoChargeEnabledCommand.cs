/*
 * Tells a client the new automatic charge setting, not a toggle.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class SetAutoChargeEnabledCommand : BaseReliableCommand
{
    public bool value;
}
