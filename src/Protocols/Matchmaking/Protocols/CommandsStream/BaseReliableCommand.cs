/*
 * Groups the commands that IReliableClient.AddCommand accepts, adding no data itself.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public abstract class BaseReliableCommand : BaseCommand;
