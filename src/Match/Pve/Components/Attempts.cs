using System.Numerics;

namespace Common.Core.Pve.Rules;

public sealed class LeftAttemptCounter(int initialAttemptsCount)
{
    public int leftCount { get; private set; } = initialAttemptsCount;

    /// <summary>The counter on the screen follows these, one after another.</summary>
    public Queue<BaseAttemptsChangeContext> attemptsChangeToShow { get; } = [];

    /// <summary>There is nothing to take from a player without attempts.</summary>
    public void Change(DiffBaseAttemptsChangeContext change)
    {
        if (leftCount + change.diff < 0)
            return;
        leftCount += change.diff;
        attemptsChangeToShow.Enqueue(change);
    }

    public void ForcedSet(int amount)
    {
        leftCount = amount;
        attemptsChangeToShow.Clear();
        attemptsChangeToShow.Enqueue(new ForcedAttemptsChangeContext(amount));
    }
}

public abstract record BaseAttemptsChangeContext;

public sealed record ForcedAttemptsChangeContext(int amount) : BaseAttemptsChangeContext;

public abstract record DiffBaseAttemptsChangeContext(int diff) : BaseAttemptsChangeContext;

public sealed record AttemptsChangeWithoutAnimationContext(int diff) : DiffBaseAttemptsChangeContext(diff);

/// <summary>The cue ball fell.</summary>
public sealed record AttemptsChangeByFallContext(int diff) : DiffBaseAttemptsChangeContext(diff);

/// <param name="flyStartPosition">On the screen.</param>
public sealed record AttemptsChangeByBuffContext(int diff, Vector2 flyStartPosition) : DiffBaseAttemptsChangeContext(diff);

/// <summary>What fell since the last attempt was scored, a blast in between included.</summary>
public readonly record struct AttemptResult(int pottedBallsCount, bool isCueBallPocketed)
{
    public AttemptResult Add(AttemptResult other) => new(pottedBallsCount + other.pottedBallsCount, isCueBallPocketed || other.isCueBallPocketed);
}
