/*
 * Holds the server's list of offers to show again; ResetContext swaps the list and raises one of
 * two events, while the controller only sends requests and leaves the list as it is.
 */
using Common.GameplayProtocols.Player.OffersToShow;

namespace Client.Player.OffersToShow;

/// <summary>The offers that the server wants shown once more, in their order.</summary>
public interface IModel
{
    bool needShow { get; }

    /// <summary>
    /// Null when nothing is to be shown, which is when needShow is false.
    /// </summary>
    string[]? GetOffersToShow();
}

public interface IController
{
    /// <summary>All of them have been shown.</summary>
    IAsyncOperation SetWatched();

    IAsyncOperation SetOfferShown(string offerKey);
}

public interface IEvents
{
    event Action? onActivated;
    event Action? onDeactivated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActivated;
    public event Action? onDeactivated;

    public bool needShow => state.state is ActiveState;

    public string[]? GetOffersToShow() => (state.state as ActiveState)?.offerKeys;

    public IAsyncOperation SetWatched() => _server.SetWatched();

    public IAsyncOperation SetOfferShown(string offerKey) => _server.SetOfferWatched(offerKey);

    /// <summary>
    /// needShow is read after the state is stored, so the new state picks the event. A second list
    /// right after a first one raises onActivated again.
    /// </summary>
    void IClient.IReceiver.ResetContext(ServerContext serverContext)
    {
        state.state = serverContext.state;
        (needShow ? onActivated : onDeactivated)?.Invoke();
    }
}
