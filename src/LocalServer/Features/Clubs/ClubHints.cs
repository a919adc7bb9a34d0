/*
 * Two features remember which match hints a player has seen, and both take their limits from
 * ClubHintsConfig. The soft tutorials keep a mark for each hint and end for good once enough
 * matches are counted. The calling-pocket tutorials keep counters on the server and tell the
 * client only whether a hint is still on offer. Each change is written to the state first and then
 * pushed.
 */
using QuarnMobile.Serialization;
using CallingPocket = Common.GameplayProtocols.Player.ClubMatchCallingPocketTutorials;
using Soft = Common.GameplayProtocols.Player.ClubMatchSoftTutorials;

namespace LocalServer.Features;

/// <summary>
/// With calledPocketHints at 3, a hint is offered at counts 0, 1 and 2, and the third showing
/// withdraws it.
/// </summary>
[ContentFile("Server/ClubHints")]
public sealed record ClubHintsConfig(int matchesWithHints, int calledPocketHints);

/// <summary>Which hints of the first matches the player has seen.</summary>
[StoredAs("SoftHints")]
public sealed class ClubMatchSoftTutorials(ClubHintsConfig config) : Feature<Soft.ServerContext>, IServes<Soft.IServer>, IHears<MatchCounted>
{
    private Soft.IClient.IReceiver client => Push<Soft.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.clubMatchSoftTutorials = state;

    /// <summary>
    /// Stats raises the event after counting, so with matchesWithHints at 3 the third match ends
    /// the tutorial. The isFinished check keeps later matches from pushing it again.
    /// </summary>
    public void On(MatchCounted match)
    {
        if (!state.isFinished && Get<Stats>().state.totalMatches >= config.matchesWithHints)
            Mark(ref state.isFinished, client.SetTutorialFinished);
    }

    /// <summary>
    /// Unlike the other hints this one is counted, so each call adds to it.
    /// </summary>
    public void SetNextOpponentTurnHintShown()
    {
        state.nextOpponentTurnHint++;
        client.SetNextOpponentTurnHintShown();
    }

    public void SetBallInHandHintShown() => Mark(ref state.ballInHandHintShown, client.SetBallInHandHintShown);

    public void SetTargetBallsSelectedHintShown() => Mark(ref state.targetBallsSelectedHintShown, client.SetTargetBallsSelectedHintShown);

    public void SetBalls8TargetHintShown() => Mark(ref state.balls8TargetHintShown, client.SetBalls8TargetHintShown);

    public void SetHitBallHintShown() => Mark(ref state.hitBallHintShown, client.SetHitBallHintShown);

    /// <summary>
    /// The mark is passed by ref so that the field in the stored state is set, not a copy. A
    /// repeated call leaves it true and pushes again.
    /// </summary>
    private static void Mark(ref bool mark, Action push)
    {
        mark = true;
        push();
    }
}

/// <summary>How often each hint on calling a pocket has been shown.</summary>
[StoredAs("CalledPocketHints")]
public sealed class ClubMatchCallingPocketTutorials(ClubHintsConfig config) : Feature<ClubMatchCallingPocketTutorials.State>, IServes<CallingPocket.IServer>
{
    private CallingPocket.IClient.IReceiver client => Push<CallingPocket.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.clubMatchCallingPocketTutorials = new()
    {
        isCalling8BallAvailable = IsOffered(state.ball8),
        isCallingAllBallsAvailable = IsOffered(state.allBalls)
    };

    /// <summary>
    /// The count rises before the check, so the answer already allows for the showing being
    /// reported.
    /// </summary>
    public void IncrementCalling8BallHintShown() => client.SetCalling8BallHintAvailable(IsOffered(++state.ball8));

    public void IncrementCallingAllBallsHintShown() => client.SetCallingAllBallsHintAvailable(IsOffered(++state.allBalls));

    private bool IsOffered(int timesShown) => timesShown < config.calledPocketHints;

    public sealed class State
    {
        public int ball8;
        public int allBalls;
    }
}
