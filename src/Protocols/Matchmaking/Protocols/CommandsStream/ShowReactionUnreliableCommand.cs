/*
 * Tells a client which participant showed which reaction, without guaranteed delivery.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class ShowReactionUnreliableCommand : BaseUnreliableCommand
{
    public int participantIndex;
    public required string reactionKey;
}
