using System.Numerics;
using Billiard.Physics;
using Client.Core.Ai.Shots;
using Common.Core.Configuration;
using Common.Core.Helpers;
using Common.DataTypes;
using Quelnum;

namespace Client.Core.Ai;

/// <summary>Turns the player's cue to the ball that is easiest to pot, unless another one hides its middle.</summary>
public sealed class AutoAim
{
    private readonly DifficultyDataModel _difficulty;
    private readonly BallType[] _balls;
    private readonly int _cueBallId;
    private readonly Dictionary<int, BilliardPhysicsPocketConfig> _pocketConfigById;
    private readonly HitWaysFinder _hitWaysFinder;
    private readonly ActiveBalls _activeBalls = new();
    private readonly List<HitWay> _hitWaysBuffer = [];

    public AutoAim(BilliardAiConfig aiConfig, IReadOnlyList<Pool8Ball> balls, Pool8Ball cueBall)
    {
        (_difficulty, _balls, _cueBallId) = (new DifficultyDataModel(aiConfig, 1), [.. balls.Select(ball => ball.type)], cueBall.billiardBall.physBallId);
        var tableConfig = ConfigPhysicsHelpers.GetTableConfig(billiard.tableConfig);
        _pocketConfigById = tableConfig.pockets.ToDictionary(pocket => pocket.id);
        _hitWaysFinder = new HitWaysFinder(tableConfig, billiard.physics);
    }

    private static Billiard billiard => Billiard.instance;

    /// <summary>False when there is no direct shot into a pocket; then the cue stays as it is.</summary>
    public bool TryApplyAutoAim(PlayerBallsTargets targets)
    {
        _activeBalls.Set(billiard.physics, _cueBallId, _balls, targets);
        _hitWaysFinder.Return(_hitWaysBuffer);
        _hitWaysBuffer.Clear();
        _hitWaysFinder.Setup(_activeBalls.balls, _cueBallId);
        _hitWaysFinder.CollectBallPocketHitWays(_hitWaysBuffer);

        var cueBall = _activeBalls.GetBall(_cueBallId);
        var ball = _hitWaysBuffer
            .Select(hitWay => (hitWay, complexity: HitWayComplexityCalculator.CalculateComplexity(
                hitWay, _difficulty, _activeBalls, cueBall, _pocketConfigById)))
            .Where(scored => scored.complexity != null)
            .OrderBy(scored => scored.complexity)
            .Select(scored => scored.hitWay.path.nodes.FirstOrDefault()).OfType<HitPathBallNode>()
            .FirstOrDefault(node => CueAngles.IsMetFirst(billiard.physics, _cueBallId, node.ballId));
        if (ball == null)
            return false;

        var toBall = _activeBalls.GetBall(ball.ballId).position - cueBall.position;
        var turn = CueAngles.GetTurn((Vector2)billiard.cueAngleModel.direction, toBall);
        billiard.inputCueAngleController.ChangeCueAngle((quelnum)turn, stopAngleAutoChanging: true);
        return true;
    }
}
