/*
 * Tells a client by id which pocket was called.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class CallPocketCommand : BaseReliableCommand
{
    public int pocketId;
}
