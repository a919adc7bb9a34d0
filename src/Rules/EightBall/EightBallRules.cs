using Common.DataTypes;

namespace Client.Core.Rules;

/// <summary>All that the rules look at when they judge a shot.</summary>
public sealed record Shot
{
    /// <summary>What the shooter had to pot when the turn began.</summary>
    public PlayerBallsTargets target { get; init; }

    /// <summary>No shot before this one has touched a ball.</summary>
    public bool isBreak { get; init; }

    /// <summary>The turn ended before the cue was released.</summary>
    public bool isTimedOut { get; init; }

    /// <summary>None when the cue ball touched nothing.</summary>
    public BallType? firstTouched { get; init; }

    /// <summary>In the order in which they fell.</summary>
    public IReadOnlyList<BallType> pocketed { get; init; } = [];

    /// <summary>Those of them that fell into the called pocket; none when no pocket was called.</summary>
    public IReadOnlyList<BallType>? pocketedAsCalled { get; init; }
}

public sealed record Verdict
{
    public FallReason fall { get; init; }

    /// <summary>The balls that the shooter has from now on; none when the shot didn't decide it.</summary>
    public PlayerBallsTargets group { get; init; }

    /// <summary>The other player shoots next.</summary>
    public bool passesTurn { get; init; }
    public Ball8Outcome ball8 { get; init; }

    /// <summary>None unless the 8-ball has ended the match.</summary>
    public MatchFinishReason finishReason { get; init; }

    /// <summary>What the players are told. An 8-ball before its time has lost the match, whatever else went wrong with it.</summary>
    public FallReason announcedFall =>
        finishReason is MatchFinishReason.EightBallPocketed or MatchFinishReason.EightAndCueBallPocketed ? FallReason.Ball8Pocketed : fall;
}

public enum Ball8Outcome
{
    OnTable,

    /// <summary>It fell too early and comes back.</summary>
    PutBack,
    Win,
    Loss,
}

/// <summary>The rules of eight-ball as the match applies them after each shot.</summary>
/// <param name="isBall8FallMode">An 8-ball that falls too early costs the turn instead of the match.</param>
public sealed class EightBallRules(bool isBall8FallMode)
{
    public static bool IsBallSolid(BallType type) => type is >= BallType.Ball1 and <= BallType.Ball7;

    public static bool IsBallStripe(BallType type) => type is >= BallType.Ball9 and <= BallType.Ball15;

    /// <summary>The target of those who have to pot this ball.</summary>
    public static PlayerBallsTargets GetTarget(BallType type) => type switch
    {
        BallType.CueBall => PlayerBallsTargets.Cue,
        BallType.Ball8 => PlayerBallsTargets.Ball8,
        _ => IsBallSolid(type) ? PlayerBallsTargets.Solids : PlayerBallsTargets.Stripes,
    };

    /// <summary>Whether a player with this target may touch this ball first and pot it.</summary>
    public static bool IsRightBall(PlayerBallsTargets target, BallType type) => target switch
    {
        PlayerBallsTargets.None => IsBallSolid(type) || IsBallStripe(type),
        PlayerBallsTargets.Solids => IsBallSolid(type),
        PlayerBallsTargets.Stripes => IsBallStripe(type),
        PlayerBallsTargets.Ball8 => type == BallType.Ball8,
        _ => false,
    };

    public static PlayerBallsTargets GetOtherGroup(PlayerBallsTargets group) =>
        group == PlayerBallsTargets.Solids ? PlayerBallsTargets.Stripes : PlayerBallsTargets.Solids;

    public static bool NeedCallPocket(CallingPocketType callingPocketType, PlayerBallsTargets target) => callingPocketType switch
    {
        CallingPocketType.None => false,
        CallingPocketType.All => target != PlayerBallsTargets.None,
        CallingPocketType.Ball8 => target == PlayerBallsTargets.Ball8,
        _ => throw new ArgumentOutOfRangeException(nameof(callingPocketType), callingPocketType, null),
    };

    /// <summary>A player without balls left to pot goes for the 8-ball.</summary>
    public static PlayerBallsTargets GetNextTarget(PlayerBallsTargets target, IEnumerable<BallType> ballsOnTable) =>
        ballsOnTable.Any(ball => IsRightBall(target, ball)) ? target : PlayerBallsTargets.Ball8;

    public Verdict Judge(Shot shot)
    {
        var fall = GetFallReason(shot);
        var group = fall == FallReason.None ? GetGroup(shot) : PlayerBallsTargets.None;
        var verdict = new Verdict
        {
            fall = fall,
            group = group,
            passesTurn = fall != FallReason.None || !HasPottedRightBall(shot, shot.pocketedAsCalled ?? shot.pocketed),
        };
        return shot.pocketed.Contains(BallType.Ball8) ? JudgeBall8(shot, verdict) : verdict;
    }

    public FallReason GetFallReason(Shot shot)
    {
        if (shot.isTimedOut)
            return FallReason.TimeOut;

        var isCueBallPocketed = shot.pocketed.Contains(BallType.CueBall);
        if (shot.pocketed.Contains(BallType.Ball8))
        {
            if (shot.target == PlayerBallsTargets.Ball8 && isCueBallPocketed)
                return FallReason.Ball8AndCueBallPocketed;
            if (shot.target != PlayerBallsTargets.Ball8 && isBall8FallMode)
                return FallReason.Ball8Pocketed;
        }
        if (isCueBallPocketed)
            return FallReason.CueBallPocketed;
        if (shot.firstTouched is not { } firstTouched)
            return FallReason.BallsDidNotCollide;
        if (!IsRightBall(shot.target, firstTouched))
            return FallReason.WrongBallTypeInFirstCollision;

        // a right ball in the called pocket makes up for those that fell elsewhere
        return shot.pocketedAsCalled is { } asCalled && !HasPottedRightBall(shot, asCalled) && HasPottedRightBall(shot, shot.pocketed)
            ? FallReason.WrongPocket
            : FallReason.None;
    }

    private static bool HasPottedRightBall(Shot shot, IReadOnlyList<BallType> pocketed) =>
        pocketed.Any(ball => IsRightBall(shot.target, ball));

    /// <summary>Balls of both groups leave the table open, and so does the break.</summary>
    private static PlayerBallsTargets GetGroup(Shot shot)
    {
        if (shot.isBreak || shot.target != PlayerBallsTargets.None || shot.pocketed.Contains(BallType.Ball8))
            return PlayerBallsTargets.None;
        return (shot.pocketed.Any(IsBallSolid), shot.pocketed.Any(IsBallStripe)) switch
        {
            (true, false) => PlayerBallsTargets.Solids,
            (false, true) => PlayerBallsTargets.Stripes,
            _ => PlayerBallsTargets.None,
        };
    }

    private Verdict JudgeBall8(Shot shot, Verdict verdict)
    {
        if (shot.isBreak)
            return verdict with { ball8 = Ball8Outcome.PutBack };

        var isLastHit = shot.target == PlayerBallsTargets.Ball8;
        if (isLastHit && verdict.fall == FallReason.None && (shot.pocketedAsCalled ?? shot.pocketed).Contains(BallType.Ball8))
            return verdict with { ball8 = Ball8Outcome.Win, finishReason = MatchFinishReason.Default };
        if (isBall8FallMode)
            return verdict with { ball8 = Ball8Outcome.PutBack };

        var isCueBallPocketed = verdict.fall is FallReason.CueBallPocketed or FallReason.Ball8AndCueBallPocketed;
        return verdict with
        {
            ball8 = Ball8Outcome.Loss,
            finishReason = (isLastHit, isCueBallPocketed) switch
            {
                (true, true) => MatchFinishReason.EightAndCueBallPocketedLastHit,
                (true, false) => MatchFinishReason.EightBallPocketedWrongPocketLastHit,
                (false, true) => MatchFinishReason.EightAndCueBallPocketed,
                (false, false) => MatchFinishReason.EightBallPocketed,
            },
        };
    }
}
