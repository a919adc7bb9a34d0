/*
 * Signals a hit by its type alone, with no shot values.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class HitCommand : BaseReliableCommand;
