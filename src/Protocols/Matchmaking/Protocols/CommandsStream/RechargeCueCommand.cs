/*
 * Signals by its type alone that the cue was recharged.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public sealed class RechargeCueCommand : BaseReliableCommand;
