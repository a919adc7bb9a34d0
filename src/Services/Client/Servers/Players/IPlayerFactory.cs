using Common.GameplayProtocols.Player.ClientInitializer;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Client.Servers.Players;

/// <summary>Builds the player's state for one session, and takes it down again.</summary>
public interface IPlayerFactory<TPlayer>
{
    /// <param name="connection">Where the player sends requests and adds the handlers of pushes.</param>
    /// <param name="rpcsProcessor">Runs those handlers, one push after another.</param>
    /// <param name="serverContext">All of the state as the server knows it.</param>
    TPlayer Create(IRpcConnection connection, IProcessor rpcsProcessor, ServerContext serverContext);

    void Deinitialize(TPlayer player);
}
