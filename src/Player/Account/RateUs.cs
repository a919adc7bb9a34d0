/*
 * Carries the server's call for a rating to the listeners, and the news that it was watched both
 * ways, without storing either.
 */
using Common.GameplayProtocols.Player.RateUs;

namespace Client.Player.RateUs;

public interface IController
{
    IAsyncOperation SetWatched();
}

public interface IEvents
{
    event Action? onNeedWatch;
    event Action? onWatched;
}

public sealed class PlayerComponent(PlayerContext context) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onNeedWatch;
    public event Action? onWatched;

    /// <summary>
    /// Doesn't raise onWatched itself: that happens when the server pushes SetWatched back.
    /// </summary>
    public IAsyncOperation SetWatched() => _server.SetWatched();

    void IClient.IReceiver.SetNeedWatch() => onNeedWatch?.Invoke();

    void IClient.IReceiver.SetWatched() => onWatched?.Invoke();
}
