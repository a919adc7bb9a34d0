using Billiard.Physics;
using Client.Core.Shots;
using Common.DataTypes;

namespace Client.Core.Rules;

/// <summary>
/// Keeps a match's standing between the shots: who pots what, whose turn it is, who has the ball in hand. It only looks at
/// the table; whoever runs the physics puts balls back and passes the turn as the verdict says.
/// </summary>
/// <param name="balls">By their ids in the physics.</param>
public sealed class Referee(BilliardPhysics physics, IReadOnlyList<BallType> balls, int firstPlayerIndex, bool isBall8FallMode)
{
    private readonly EightBallRules _rules = new(isBall8FallMode);
    private readonly PlayerBallsTargets[] _targets = new PlayerBallsTargets[2];

    public int currentPlayerIndex { get; private set; } = firstPlayerIndex;
    public int otherPlayerIndex => 1 - currentPlayerIndex;

    /// <summary>By player.</summary>
    public IReadOnlyList<PlayerBallsTargets> targets => _targets;
    public PlayerBallsTargets currentTarget => _targets[currentPlayerIndex];

    /// <summary>Where the cue ball may be put before the next shot.</summary>
    public BallDrags cueBallDrag { get; private set; } = BallDrags.Kitchen;

    /// <summary>Some shot has touched a ball, so the break is over.</summary>
    public bool isTriangleCollided { get; private set; }

    /// <summary>None until the 8-ball has ended the match.</summary>
    public int? winnerIndex { get; private set; }

    private IEnumerable<BallType> ballsOnTable => balls.Where((_, id) => !physics.GetBallInfo(id).pocketed);

    public int GetBallsLeftCount(int playerIndex) => ballsOnTable.Count(ball => EightBallRules.IsRightBall(_targets[playerIndex], ball));

    /// <summary>The foul of a shot whose balls may still roll. Changes nothing.</summary>
    public FallReason GetFallReason(ShotLog shot, int? calledPocketId) => _rules.GetFallReason(Describe(shot, calledPocketId));

    /// <summary>Once for each shot, when the table is at rest.</summary>
    public Verdict Judge(ShotLog shot, int? calledPocketId) => Apply(Describe(shot, calledPocketId));

    public Verdict JudgeTimeOut() => Apply(new Shot { target = currentTarget, isBreak = !isTriangleCollided, isTimedOut = true });

    public void PassTurn() => currentPlayerIndex = otherPlayerIndex;

    private Verdict Apply(Shot shot)
    {
        var verdict = _rules.Judge(shot);
        isTriangleCollided |= shot.firstTouched != null;
        if (verdict.finishReason != MatchFinishReason.None)
        {
            winnerIndex = verdict.ball8 == Ball8Outcome.Win ? currentPlayerIndex : otherPlayerIndex;
            return verdict;
        }

        cueBallDrag = verdict.fall == FallReason.None ? BallDrags.NoDragging : BallDrags.FullTable;
        if (verdict.group != PlayerBallsTargets.None)
            (_targets[currentPlayerIndex], _targets[otherPlayerIndex]) = (verdict.group, EightBallRules.GetOtherGroup(verdict.group));
        for (var player = 0; player < _targets.Length; player++)
            _targets[player] = EightBallRules.GetNextTarget(_targets[player], ballsOnTable);
        return verdict;
    }

    private Shot Describe(ShotLog shot, int? calledPocketId)
        => shot.Describe(balls, calledPocketId) with { target = currentTarget, isBreak = !isTriangleCollided };
}
