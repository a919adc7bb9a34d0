/*
 * Signals by its type alone that cue charge was consumed.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class ConsumeCueChargeCommand : BaseReliableCommand;
