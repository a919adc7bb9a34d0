using Common.DataTypes;

namespace Client.Core.Rules;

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
}

public enum Ball8Outcome
{
    OnTable,

    /// <summary>It fell too early and comes back.</summary>
    PutBack,
    Win,
    Loss,
}
