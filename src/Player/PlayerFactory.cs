/*
 * Builds a player for each connection by joining that connection's own arguments with the global
 * context and the SDK error handler held here, and leaves the teardown to the player itself.
 */
using Client.Servers.Players;
using Client.Services.SdkExceptionsHandling;
using Common.GameplayProtocols.Player.ClientInitializer;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Client.Player;

public sealed class PlayerFactory(GlobalContext globalContext, ErrorsHandler sdkErrorsHandler) : IPlayerFactory<Player>
{
    public Player Create(IRpcConnection connection, IProcessor rpcsProcessor, ServerContext serverContext) =>
        new(connection, globalContext, rpcsProcessor, sdkErrorsHandler, serverContext);

    public void Deinitialize(Player player) => player.Deinitialize();
}
