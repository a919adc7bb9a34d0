/*
 * Runs an event in which points from won levels unlock rewards that are then collected one by one.
 * State moves from Inactive to Progress, then to LastChance if rewards are uncollected or straight
 * to Finished, and CloseEvent resets it to Inactive. CatchUp makes the moves that depend on time,
 * Pay ends the last chance when nothing is left, and MoveTo pushes each new phase. Subclasses
 * bring the client's state types, the delegates in Pushes and the points for a level. Both type
 * parameters and phases must stay in step, as PushState picks the delegate by the type that
 * Describe returns.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.Pve.Events.RewardLineContext;
using static LocalServer.Features.RewardLineEvent;

namespace LocalServer.Features;

/// <summary>
/// Won levels bring points, which unlock a line of rewards. One event follows the other, but a finished one stays
/// until the client closes it or logs in anew, because its screen may be open.
/// </summary>
public abstract class RewardLineEvent<TProgressState, TLastChanceState, TFinishedState, TProgress, TReward>(Rules rules) : Feature<State>, IHears<LevelEnded>
    where TProgressState : RunningState, new() where TLastChanceState : RunningState, new() where TFinishedState : RunningState, new()
    where TProgress : BaseProgress, new() where TReward : BaseReward, new()
{
    public bool isInProgress => state.phase == Phase.Progress;

    protected abstract Pushes pushes { get; }

    /// <summary>
    /// The last stage is the dearest one, since Rules.Check demands that the stages rise.
    /// </summary>
    private int totalPoints => rules.stages[^1].points;

    /// <summary>
    /// The checks stand in the order of the phases, so one call can go through several: after a
    /// long absence the event can enter its last chance and be paid out at once. A finished event
    /// stops here, because only an inactive one starts anew.
    /// </summary>
    public override void CatchUp()
    {
        // a level that was begun in time counts, and after the very last one there is nothing more to earn
        if (state.phase == Phase.Progress && !Get<LevelMatches>().isPlaying
            && (Get<Episodes>().isOver ? now : GetEnd(state.endUtc, rules.period)) is { } endUtc && endUtc <= now)
            MoveTo(state.uncollected.Count > 0 ? Phase.LastChance : Phase.Finished, state.uncollected.Count > 0 ? endUtc + rules.lastChance : endUtc);
        if (state.phase == Phase.LastChance && GetEnd(state.endUtc, rules.lastChance) <= now)
            PayTheRest();
        if (state.phase == Phase.Inactive && Get<Episodes>().furthestLevelNumber >= rules.fromLevel && Get<Episodes>().levelsLeft > 0)
            MoveTo(Phase.Progress, Calendar.GetEndOfPeriod(now, rules.period));
    }

    public override void OnLogin()
    {
        if (state.phase == Phase.Finished)
            CloseEvent();
    }

    public void On(LevelEnded ended)
    {
        // Points are added before CatchUp, which could end the event; AddPoints ignores them in
        // any other phase than Progress.
        if (ended.end.won)
            AddPoints(GetPoints(ended));
        CatchUp();
    }

    public void AddPoints(int points)
    {
        // Cut to what is missing from the last stage, so points never pass totalPoints here. With
        // stages at 10, 30 and 60 and 25 points, a gain of 50 becomes 35.
        var delta = Math.Min(points, totalPoints - state.points);
        if (!isInProgress || delta <= 0)
            return;
        // Takes the stages above the old points and up to the new ones, so each is unlocked once.
        // Going from 25 to 60 with stages at 10, 30 and 60 gives the indexes 1 and 2. It has to be
        // worked out before points is raised.
        int[] unlocked = [.. rules.stages.Index()
            .Where(stage => stage.Item.points > state.points && stage.Item.points <= state.points + delta)
            .Select(stage => stage.Index)];
        state.points += delta;
        state.uncollected.AddRange(unlocked);
        pushes.updateProgress(delta, unlocked);
    }

    /// <summary>
    /// The client's number is held between 0 and the points earned, and the corrected value is both
    /// stored and sent back: 40 with 25 points becomes 25.
    /// </summary>
    public void SetLastWatchedTokensPreview(int points) => Mark(() => pushes.seenInPreview(state.seenInPreview = Math.Clamp(points, 0, state.points)));

    public void SetLastWatchedTokensProgress(int points) => Mark(() => pushes.seenOnScreen(state.seenOnScreen = Math.Clamp(points, 0, state.points)));

    public void CloseEvent()
    {
        Require(state.phase == Phase.Finished, "The event isn't finished");
        // Clears points, marks and phase together. PushState then tells the client to finish, and
        // it must precede CatchUp, which may start and push the next event.
        state = new();
        PushState();
        CatchUp();
    }

    protected abstract int GetPoints(LevelEnded won);

    protected void MarkAsWatched() => Mark(() =>
    {
        state.isWatched = true;
        pushes.watched();
    });

    protected IAppliedGood[] Pay(int rewardIndex)
    {
        // Remove checks and takes the reward in one step, so a second request for the same index
        // fails instead of paying again.
        Require(state.uncollected.Remove(rewardIndex), "That reward isn't waiting");
        var applied = Get<Economy>().Grant(rules.stages[rewardIndex].good);
        pushes.rewardCollected(rewardIndex);
        // Only the last chance ends when the list is empty; during Progress more points may still
        // unlock rewards.
        if (state is { phase: Phase.LastChance, uncollected: [] })
            MoveTo(Phase.Finished, now);
        return [applied];
    }

    /// <summary>
    /// Works on a copy, because Pay removes from the list and that would break an enumeration of
    /// it.
    /// </summary>
    protected IAppliedGood[] PayTheRest() => [.. state.uncollected.ToArray().SelectMany(Pay)];

    /// <summary>None while there is no event.</summary>
    protected RunningState? Describe() => state.phase switch
    {
        Phase.Progress => Describe<TProgressState>(),
        Phase.LastChance => Describe<TLastChanceState>(),
        Phase.Finished => Describe<TFinishedState>(),
        _ => null
    };

    protected TReward[] DescribeRewards() =>
        Array.ConvertAll(rules.stages, stage => new TReward { unlockPoints = stage.points, good = Get<Economy>().Describe(stage.good) });

    private TState Describe<TState>() where TState : RunningState, new() => new()
    {
        eventEndUtc = state.endUtc,
        eventKey = rules.eventKey,
        rewards = DescribeRewards(),
        watched = state.isWatched,
        progress = new TProgress
        {
            totalPoints = totalPoints,
            points = state.points,
            uncollectedRewardsIndexes = state.uncollected,
            lastWatchedTokensPreview = state.seenInPreview,
            lastWatchedTokensProgress = state.seenOnScreen
        }
    };

    private void PushState()
    {
        // Matches by type from the top, so none of the three state types may derive from one that
        // is tested before it.
        switch (Describe())
        {
            case TProgressState progress:
                pushes.setProgress(progress);
                break;
            case TLastChanceState lastChance:
                pushes.setLastChance(lastChance);
                break;
            case TFinishedState finished:
                pushes.setFinished(finished);
                break;
            default:
                pushes.finish();
                break;
        }
    }

    /// <summary>The client can't take a mark without an event to put it on.</summary>
    private void Mark(Action mark)
    {
        if (state.phase != Phase.Inactive)
            mark();
    }

    private void MoveTo(Phase phase, DateTime endUtc)
    {
        (state.phase, state.endUtc) = (phase, endUtc);
        // what is over calls nobody
        state.isWatched |= phase == Phase.Finished;
        PushState();
    }

    /// <summary>
    /// Gathers the client calls as delegates, since the receiver differs from event to event while
    /// the flow doesn't.
    /// </summary>
    protected sealed record Pushes(
        Action<TProgressState> setProgress, Action<TLastChanceState> setLastChance, Action<TFinishedState> setFinished, Action finish,
        Action<int, int[]> updateProgress, Action<int> rewardCollected, Action<int> seenInPreview, Action<int> seenOnScreen, Action watched);
}

public static class RewardLineEvent
{
    /// <summary>
    /// Inactive comes first and is thus the default, so a new State starts without an event.
    /// </summary>
    public enum Phase { Inactive, Progress, LastChance, Finished }

    public sealed class State
    {
        public Phase phase;
        /// <summary>
        /// The end of the current phase: of the event in Progress, of the time to collect in
        /// LastChance. Once finished it is the moment when that happened.
        /// </summary>
        public DateTime endUtc;
        public int points;
        /// <summary>
        /// Indexes into stages that are unlocked but not yet paid. LastChance is entered only with
        /// some of them left.
        /// </summary>
        public List<int> uncollected = [];
        public int seenInPreview;
        public int seenOnScreen;
        public bool isWatched;
    }

    public sealed record Stage(int points, IGoodConfig good);

    /// <param name="eventKey">The client has a style for it.</param>
    /// <param name="lastChance">So long after the end, what is left is granted unseen.</param>
    public abstract record Rules(string eventKey, int fromLevel, TimeSpan period, TimeSpan lastChance, Stage[] stages) : IChecked
    {
        /// <summary>
        /// At least one stage is needed for totalPoints, and a first one above 0 because AddPoints
        /// unlocks only stages above the current points, which start at 0.
        /// </summary>
        public virtual void Check(Content content) =>
            Content.Require(stages is [{ points: > 0 }, ..] && Content.Rise(stages.Select(stage => stage.points)), "the stages rise");
    }
}
