using Billiard.Physics.Results;
using Client.Core.Rules;
using Client.Core.Shots;
using Common.Core.Processes.BallDropEffects;
using Common.Core.Visualizers.Effects;
using Common.DataTypes;

namespace Common.Core.Pool8.Scenarios;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Shows what each falling ball means while the shot still rolls. That is a forecast: the verdict is the server's.</summary>
internal sealed class EffectsApplier
{
    // a ball's id is its number
    private static readonly BallType[] _ballTypes = Enum.GetValues<BallType>();

    private readonly CoreScenarioContext _context;
    private readonly ComponentsContainer _components;
    private readonly EightBallRules _rules;
    private readonly TableEffectsApplier _tableEffectsApplier;
    private readonly UiEffectsApplier _uiEffectsApplier;
    private ShotLog _shot;
    private int _localPlayerPottedRightBalls;

    public EffectsApplier(CoreScenarioContext context, IBilliardEffects pocketUiEffects)
    {
        (_context, _components) = (context, context.components);
        _rules = new EightBallRules(context.matchContext.rulesConfig.ball8Fall);
        _tableEffectsApplier = new TableEffectsApplier(context.stage.effects);
        _uiEffectsApplier = new UiEffectsApplier(
            pocketUiEffects, context.stage.table, context.stage.billiardCamera, context.parallelProcessor, context.externalTimer);
        _components.fallingBalls.onBallDropped += OnBallDropped;
        context.simulator.onSimulationResult += OnSimulationResult;
        _components.controllingParticipant.onChanged += StartShot;
        StartShot();
    }

    private int cueBallId => _components.cueBall.ball!.physBallId;
    private bool isTriangleCollided => _components.triangleCollided.isTriangleCollided;

    public void Deinitialize()
    {
        _components.controllingParticipant.onChanged -= StartShot;
        _context.simulator.onSimulationResult -= OnSimulationResult;
        _components.fallingBalls.onBallDropped -= OnBallDropped;
        _tableEffectsApplier.Deinitialize();
        _uiEffectsApplier.Deinitialize();
    }

    private void StartShot() => (_shot, _localPlayerPottedRightBalls) = (new ShotLog(cueBallId), 0);

    private void OnSimulationResult(SimulationResult result)
    {
        var hadTouched = _shot.firstTouchedBallId != null;
        _shot.Add(result);
        if (!hadTouched && _shot.firstTouchedBallId is { } touchedId && _components.balls.balls[touchedId] is var ball && !IsRightBall(ball))
            _tableEffectsApplier.ApplyEffect(EffectKeys.WrongBallCollision, ball.viewTransform.position);
    }

    private void OnBallDropped(int pocketId, BilliardBall droppedBall)
    {
        _tableEffectsApplier.ApplyEffect(Judge(pocketId, droppedBall), _context.stage.table.pockets.GetPocketEffectPosition(pocketId));
        if (!isTriangleCollided && droppedBall.targetType == PlayerBallsTargets.Ball8)
            _uiEffectsApplier.ApplyEffect(EffectKeys.Ball8OnBreak, pocketId);
    }

    /// <summary>Returns the effect at the pocket.</summary>
    private string Judge(int pocketId, BilliardBall ball)
    {
        var isBall8 = ball.targetType == PlayerBallsTargets.Ball8;
        if (ball.physBallId == cueBallId)
            return EffectKeys.CueBallPocket;
        if (!IsRightBall(ball))
            return isBall8 && isTriangleCollided ? EffectKeys.DeadWrongPocket : EffectKeys.WrongPocket;

        var called = _components.calledPocket.pocketId;
        var shot = _shot.Describe(_ballTypes, called) with { target = _components.shooter.ballsTarget.targets };
        var isLegal = _rules.GetFallReason(shot) == FallReason.None && (!isBall8 || (called ?? pocketId) == pocketId);
        if (_components.controllingParticipant.isPlayerTurn)
            Praise(pocketId, ball, isLegal);
        return !isBall8 ? EffectKeys.RightPocket : isLegal ? EffectKeys.WinPocket : EffectKeys.DeadWrongPocket;
    }

    private void Praise(int pocketId, BilliardBall ball, bool isLegal)
    {
        var tricks = isTriangleCollided ? TrickShots.Find(_shot, cueBallId, ball.physBallId, GetPocketWallIds(pocketId)).ToArray() : [];
        foreach (var trick in tricks)
            _uiEffectsApplier.ApplyEffect($"{trick}Effect", pocketId);
        // one praise is enough for the first ball
        if (isLegal && (++_localPlayerPottedRightBalls > 1 || tricks.Length == 0))
            _uiEffectsApplier.ApplyPotEffect(_localPlayerPottedRightBalls, pocketId);
    }

    private bool IsRightBall(BilliardBall ball) => _components.shooter.ballsTarget.IsPlayerTargetBall(ball.targetType);

    private int[] GetPocketWallIds(int pocketId)
        => Array.Find(_context.matchContext.tableConfig.physicsTableConfig.pockets, pocket => pocket.id == pocketId)
            .entryWallSegments?.Keys.ToArray() ?? throw new InvalidOperationException("Pocket with no walls found");
}
