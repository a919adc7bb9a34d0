/*
 * Tells a client, without guaranteed delivery, which ball was clicked for aiming.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class BallAimClickCommand : BaseUnreliableCommand
{
    public int ballId;
}
