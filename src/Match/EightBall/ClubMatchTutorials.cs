namespace Client.Core.ClubMatchTutorials;

public interface IClubMatchCalling8BallTutorial : IClubMatchTutorials
{
    bool isAvailable { get; }

    void SetHintShown();
}

public interface IClubMatchCallingAllBallsTutorial : IClubMatchTutorials
{
    bool isAvailable { get; }

    void SetHintShown();
}

public interface IClubMatchSoftTutorials : IClubMatchTutorials
{
    /// <summary>How many hints the opponent's turns have shown.</summary>
    int nextOpponentTurnHint { get; }
    bool ballInHandHintShown { get; }
    bool targetBallsSelectedHintShown { get; }
    bool balls8TargetHintShown { get; }

    void SetNextOpponentTurnHintShown();

    void SetBallInHandHintShown();

    void SetTargetBallsSelectedHintShown();

    void SetBalls8TargetHintShown();
}

/// <summary>Hints that are shown once in a player's first matches; the kind says which.</summary>
public interface IClubMatchTutorials;
