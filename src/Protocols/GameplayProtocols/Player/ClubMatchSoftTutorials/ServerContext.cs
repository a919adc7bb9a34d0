namespace Common.GameplayProtocols.Player.ClubMatchSoftTutorials;

public sealed class ServerContext
{
    public bool isFinished;

    /// <summary>Index of the next of the hints that come while the opponent plays.</summary>
    public int nextOpponentTurnHint;

    public bool ballInHandHintShown;
    public bool targetBallsSelectedHintShown;
    public bool balls8TargetHintShown;
    public bool hitBallHintShown;
}
