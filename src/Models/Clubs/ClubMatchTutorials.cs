using Client.Player.ClubMatchCallingPocketTutorials;
using Common.Core.Pool8.Api;
using Soft = Client.Player.ClubMatchSoftTutorials;

namespace Client.DataModels.ClubMatchTutorials;

/// <summary>For one match. It keeps its own marks, so that a hint isn't shown again while the server's push is on its way.</summary>
public sealed class ClubMatchSoftTutorials(Soft.IModel model, Soft.IController controller) : IClubMatchSoftTutorials
{
    public bool hitBallHintShown { get; private set; } = model.hitBallHintShown;
    public int nextOpponentTurnHint { get; private set; } = model.nextOpponentTurnHint;
    public bool ballInHandHintShown { get; private set; } = model.ballInHandHintShown;
    public bool targetBallsSelectedHintShown { get; private set; } = model.targetBallsSelectedHintShown;
    public bool balls8TargetHintShown { get; private set; } = model.balls8TargetHintShown;

    public void SetNextOpponentTurnHintShown()
    {
        nextOpponentTurnHint++;
        controller.SetNextOpponentTurnHintShown();
    }

    public void SetBallInHandHintShown()
    {
        ballInHandHintShown = true;
        controller.SetBallInHandHintShown();
    }

    public void SetTargetBallsSelectedHintShown()
    {
        targetBallsSelectedHintShown = true;
        controller.SetTargetBallsSelectedHintShown();
    }

    public void SetBalls8TargetHintShown()
    {
        balls8TargetHintShown = true;
        controller.SetBalls8TargetHintShown();
    }

    public void SetHitBallHintHintShown()
    {
        hitBallHintShown = true;
        controller.SetHitBallHintHintShown();
    }
}

public sealed class ClubMatchCalling8BallTutorial(ICalling8BallModel model, ICalling8BallController controller) : IClubMatchCalling8BallTutorial
{
    public bool isAvailable => model.isCalling8BallAvailable;

    public void SetHintShown() => controller.IncrementCalling8BallHintShown();
}

public sealed class ClubMatchCallingAllBallsTutorial(ICallingAllBallsModel model, ICallingAllBallsController controller)
    : IClubMatchCallingAllBallsTutorial
{
    public bool isAvailable => model.isCallingAllBallsAvailable;

    public void SetHintShown() => controller.IncrementCallingAllBallsHintShown();
}
