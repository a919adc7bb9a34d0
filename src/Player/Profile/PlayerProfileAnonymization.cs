/*
 * Passes the steps of the profile's anonymization to the server and keeps nothing itself: the
 * caller has to hold the token from Start until Finish. With no pushes to receive, the returned
 * operations are the only answer.
 */
using Common.GameplayProtocols.Player.ProfileAnonymization;

namespace Client.Player.PlayerProfileAnonymization;

/// <summary>Deleting the profile takes two steps.</summary>
public interface IController
{
    /// <returns>The token that <see cref="Finish"/> wants.</returns>
    IAsyncOperation<string> Start();
    IAsyncOperation Cancel();
    IAsyncOperation Finish(string confirmationToken);
}

public sealed class PlayerComponent(PlayerContext context) : IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public IAsyncOperation<string> Start() => _server.Start();

    public IAsyncOperation Cancel() => _server.Cancel();

    public IAsyncOperation Finish(string confirmationToken) => _server.Finish(confirmationToken);
}
