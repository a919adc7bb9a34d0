/*
 * Tells whether the win streak tutorial is finished. Watch only sends the request; isFinished
 * turns true when the server calls SetFinished, which raises no event, and nothing here sets it
 * back to false.
 */
using Common.GameplayProtocols.Player.WinStreakTutorial;

namespace Client.Player.WinStreakTutorial;

/// <summary>Whether the rules of the win streak have been shown.</summary>
public interface IModel
{
    bool isFinished { get; }
}

public interface IController
{
    IAsyncOperation Watch();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public bool isFinished => state.isFinished;

    public IAsyncOperation Watch() => _server.Watch();

    void IClient.IReceiver.SetFinished() => state.isFinished = true;
}
