/*
 * Hands the player's state, when the server pushes it, to a callback; Players passes the one that
 * builds the player.
 */
using Common.GameplayProtocols.Player.ClientInitializer;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Client.Servers.Players;

internal sealed class InitializerRpcHandler(IProcessor processor, Action<ServerContext> onInitializeRpcCalled)
    : BaseRpcHandler<IClient>(processor), IClient.IReceiver
{
    public void Initialize(ServerContext serverContext) => onInitializeRpcCalled(serverContext);
}
