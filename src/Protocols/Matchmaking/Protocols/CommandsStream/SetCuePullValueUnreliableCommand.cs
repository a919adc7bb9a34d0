/*
 * Carries the pull and force between the reliable start and end.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class SetCuePullValueUnreliableCommand : BaseUnreliableCommand
{
    public uint cuePull;
    public uint forceNorm;
    public TimeSpan elapsedTime;
}
