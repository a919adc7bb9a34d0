/*
 * Tracks which soft hints were shown: three by a flag, those of the opponent's turns by a number,
 * each with its own recording method.
 */
namespace Client.Core.ClubMatchTutorials;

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
