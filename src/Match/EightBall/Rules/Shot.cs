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
