/*
 * Holds the player's progress through the hints of the first matches. Marking a hint takes two
 * steps: the public setter tells the server, and the receiver method of nearly the same name
 * changes the state when the server calls back. Until then the model shows the old value, so code
 * that calls a setter and reads the model at once may find the hint still unseen. No event
 * announces a change.
 */
using Common.GameplayProtocols.Player.ClubMatchSoftTutorials;

namespace Client.Player.ClubMatchSoftTutorials;

/// <summary>Which hints of the first matches the player has seen.</summary>
public interface IModel
{
    bool isFinished { get; }
    int nextOpponentTurnHint { get; }
    bool ballInHandHintShown { get; }
    bool targetBallsSelectedHintShown { get; }
    bool balls8TargetHintShown { get; }
    bool hitBallHintShown { get; }
}

public interface IController
{
    void SetNextOpponentTurnHintShown();
    void SetBallInHandHintShown();
    void SetTargetBallsSelectedHintShown();
    void SetBalls8TargetHintShown();
    void SetHitBallHintHintShown();
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public bool isFinished => state.isFinished;
    public int nextOpponentTurnHint => state.nextOpponentTurnHint;
    public bool ballInHandHintShown => state.ballInHandHintShown;
    public bool targetBallsSelectedHintShown => state.targetBallsSelectedHintShown;
    public bool balls8TargetHintShown => state.balls8TargetHintShown;
    public bool hitBallHintShown => state.hitBallHintShown;

    public void SetNextOpponentTurnHintShown() => _server.SetNextOpponentTurnHintShown();

    public void SetBallInHandHintShown() => _server.SetBallInHandHintShown();

    public void SetTargetBallsSelectedHintShown() => _server.SetTargetBallsSelectedHintShown();

    public void SetBalls8TargetHintShown() => _server.SetBalls8TargetHintShown();

    public void SetHitBallHintHintShown() => _server.SetHitBallHintShown();

    /// <summary>
    /// No controller method asks for this, so the tutorial ends on the server's word.
    /// </summary>
    void IClient.IReceiver.SetTutorialFinished() => state.isFinished = true;

    /// <summary>
    /// The call carries no number and moves the counter by one, from 0 to 1 and then to 2. A
    /// repeated call therefore counts again, while for the flags below it would make no difference.
    /// </summary>
    void IClient.IReceiver.SetNextOpponentTurnHintShown() => state.nextOpponentTurnHint++;

    void IClient.IReceiver.SetBallInHandHintShown() => state.ballInHandHintShown = true;

    void IClient.IReceiver.SetTargetBallsSelectedHintShown() => state.targetBallsSelectedHintShown = true;

    void IClient.IReceiver.SetBalls8TargetHintShown() => state.balls8TargetHintShown = true;

    void IClient.IReceiver.SetHitBallHintShown() => state.hitBallHintShown = true;
}
