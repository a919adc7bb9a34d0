/*
 * Sends the request to upgrade a cue and returns its operation, keeping no state and raising no
 * events itself.
 */
using Common.GameplayProtocols.Player.CuesUpgrade;

namespace Client.Player.CuesUpgrade;

public interface ISoftBuyer
{
    IAsyncOperation Buy(string cueKey);
}

public sealed class PlayerComponent(PlayerContext context) : ISoftBuyer
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public IAsyncOperation Buy(string cueKey) => _server.UpgradeCue(cueKey);
}
