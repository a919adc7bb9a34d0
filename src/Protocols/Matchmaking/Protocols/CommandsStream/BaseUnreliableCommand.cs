/*
 * Groups the commands that IUnreliableClient.AddCommand accepts, adding no data itself.
 */
namespace Common.Matchmaking.Protocols.CommandsStream;

public abstract class BaseUnreliableCommand : BaseCommand;
