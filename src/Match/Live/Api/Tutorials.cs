namespace Common.Core.Pool8.Api;

/// <summary>Hints that are shown once in a player's first matches; the kind says which.</summary>
public interface IMatchTutorials;

public interface IClubMatchCalling8BallTutorial : IMatchTutorials, global::Client.Core.ClubMatchTutorials.IClubMatchCalling8BallTutorial;

public interface IClubMatchCallingAllBallsTutorial : IMatchTutorials, global::Client.Core.ClubMatchTutorials.IClubMatchCallingAllBallsTutorial;

/// <summary>Those of a match on the device, and one more.</summary>
public interface IClubMatchSoftTutorials : IMatchTutorials, global::Client.Core.ClubMatchTutorials.IClubMatchSoftTutorials
{
    bool hitBallHintShown { get; }
    void SetHitBallHintHintShown();
}
