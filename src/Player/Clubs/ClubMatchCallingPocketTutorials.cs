/*
 * Tells whether the hints on calling a pocket, for the 8 ball and for all balls, may still be
 * shown, and reports their showing to the server. A report leaves the flags alone: they change
 * when the server calls the receiver methods. These raise no event, so readers must ask the model
 * again.
 */
using Common.GameplayProtocols.Player.ClubMatchCallingPocketTutorials;

namespace Client.Player.ClubMatchCallingPocketTutorials;

public interface ICalling8BallModel
{
    bool isCalling8BallAvailable { get; }
}

public interface ICallingAllBallsModel
{
    bool isCallingAllBallsAvailable { get; }
}

public interface ICalling8BallController
{
    IAsyncOperation IncrementCalling8BallHintShown();
}

public interface ICallingAllBallsController
{
    IAsyncOperation IncrementCallingAllBallsHintShown();
}

/// <summary>Whether the hints on calling a pocket are still to be shown.</summary>
public interface IModel : ICalling8BallModel, ICallingAllBallsModel;

public interface IController : ICalling8BallController, ICallingAllBallsController;

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public bool isCalling8BallAvailable => state.isCalling8BallAvailable;
    public bool isCallingAllBallsAvailable => state.isCallingAllBallsAvailable;

    /// <summary>
    /// The end of the returned operation says nothing about isCalling8BallAvailable, which
    /// SetCalling8BallHintAvailable writes.
    /// </summary>
    public IAsyncOperation IncrementCalling8BallHintShown() => _server.IncrementCalling8BallHintShown();

    public IAsyncOperation IncrementCallingAllBallsHintShown() => _server.IncrementCallingAllBallsHintShown();

    /// <summary>
    /// The value is stored as sent, so the server can turn the hint back on as well as off.
    /// </summary>
    void IClient.IReceiver.SetCalling8BallHintAvailable(bool isAvailable) => state.isCalling8BallAvailable = isAvailable;

    void IClient.IReceiver.SetCallingAllBallsHintAvailable(bool isAvailable) => state.isCallingAllBallsAvailable = isAvailable;
}
