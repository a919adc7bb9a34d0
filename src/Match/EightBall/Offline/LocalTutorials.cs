/*
 * Remembers in plain properties which hints were shown, so a new instance starts with none shown.
 * Callers read a property before showing a hint and call its setter method afterwards.
 */
using Client.Core.ClubMatchTutorials;

namespace Client.Core.Offline;

/// <summary>Shows each hint once while the game runs.</summary>
public sealed class LocalTutorials : IClubMatchSoftTutorials
{
    /// <summary>
    /// A count, unlike the flags below: each call of its method adds one, so the caller decides how
    /// many times are enough.
    /// </summary>
    public int nextOpponentTurnHint { get; private set; }
    public bool ballInHandHintShown { get; private set; }
    public bool targetBallsSelectedHintShown { get; private set; }
    public bool balls8TargetHintShown { get; private set; }

    public void SetNextOpponentTurnHintShown() => nextOpponentTurnHint++;

    public void SetBallInHandHintShown() => ballInHandHintShown = true;

    public void SetTargetBallsSelectedHintShown() => targetBallsSelectedHintShown = true;

    public void SetBalls8TargetHintShown() => balls8TargetHintShown = true;
}
