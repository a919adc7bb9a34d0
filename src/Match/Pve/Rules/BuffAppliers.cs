using Common.Core.Components.Hit;
using Common.Core.Pve.Api;
using Common.DataTypes;
using Quelnum;

namespace Common.Core.Pve.Rules;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>What each buff does, and how the spendable ones are bought and spent.</summary>
public sealed class BuffAppliers(PveMatch match)
{
    private const float BlastForce = 1.4f;

    private readonly ComponentsContainer _components = match.components;

    /// <summary>Whether it could do anything now.</summary>
    public bool IsBuffUseAvailable(BuffType type) => !_components.spendableBuffs.IsLocked(type) && type switch
    {
        BuffType.DragCueBall => match.balls.cueBall.drag == BallDrags.NoDragging,
        BuffType.ReverseStep => _components.savedStep != null,
        BuffType.RemoveClosedPocket => _components.closedPockets.attemptsTillOpenPockets.Count > 0 || match.balls.frozenBalls.Any(),
        BuffType.BlastHit => true,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    public void BuyBuff(BuffType type)
    {
        var buyer = _components.spendableBuffs.GetBuffBuyer(type);
        _components.hardCurrency.ApplyDelta(-buyer.hardCurrencyPrice);
        _components.spendableBuffs.AddBuff(type, buyer.amount);
        match.commands.BuyBuff(type, match.context.matchId, _components.simulationId);
    }

    /// <summary>One of those that need no target.</summary>
    public void SpendBuff(BuffType type)
    {
        Action apply = type switch
        {
            BuffType.DragCueBall => () => SetCueBallDrag(BallDrags.FullTable),
            BuffType.ReverseStep => match.states.TranslateTo<ApplyingPhysicsStep>,
            BuffType.BlastHit => Blast,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        };
        Consume(type);
        apply();
    }

    public void SpendOnPocket(int pocketId)
    {
        Consume(BuffType.RemoveClosedPocket);
        _components.closedPockets.OpenPocket(pocketId);
    }

    public void SpendOnFrozenBall(BilliardBall ball)
    {
        Consume(BuffType.RemoveClosedPocket);
        Thaw(ball);
    }

    public void ApplyPocketBuff(BuffType type, int pocketId)
    {
        var lines = match.context.buffsViewConfig.predictBuffsViewConfig;
        switch (type)
        {
            case BuffType.AddAttempt or BuffType.RemoveAttempt:
                var pocket = match.stage.billiardCamera.GetScreenPosition(match.stage.table.pockets.GetPocketEffectPosition(pocketId));
                _components.leftAttemptsCounter.Change(new AttemptsChangeByBuffContext(type.IsPositiveBuff() ? 1 : -1, pocket));
                break;
            case BuffType.LongPredict or BuffType.ShortPredict:
                match.cue.SetPredictEffect(type.IsPositiveBuff() ? lines.longPredictConfig : lines.shortPredictConfig);
                break;
            case BuffType.AddTargetBall:
                _components.addBallRequests++;
                break;
            case BuffType.RemoveTargetBall:
                _components.removeBallRequests++;
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(type), type, null);
        }
    }

    /// <summary>Ends the effects that last until the next shot.</summary>
    public void ResetBuffs()
    {
        SetCueBallDrag(BallDrags.NoDragging);
        match.cue.ResetPredictEffect();
    }

    private void Consume(BuffType type)
    {
        if (_components.spendableBuffs.IsInfinite(type))
            return;
        _components.spendableBuffs.ConsumeBuff(type);
        match.commands.ConsumeBuff(type, match.context.matchId, _components.simulationId);
    }

    private void SetCueBallDrag(BallDrags drag)
    {
        match.balls.cueBall.drag = drag;
        _components.ballDragHighlightingToShow.SetDirty();
    }

    /// <summary>Drives every ball away from the cue ball; a frozen one loses a layer instead.</summary>
    private void Blast()
    {
        var balls = match.balls;
        _components.blastHitToShow.SetNeedToShow(balls.cueBall.viewTransform.position);
        foreach (var ball in balls.objectBalls.Where(ball => !ball.pocketed))
        {
            if (balls.GetFreeze(ball) > 0)
            {
                Thaw(ball);
                continue;
            }
            var direction = QVector2.Normalize(balls.GetPosition(ball) - balls.GetPosition(balls.cueBall));
            _components.forcedHits.Add(new HitContext { physBallId = ball.physBallId, force = (quelnum)BlastForce, hitDirection = direction });
        }
        match.states.TranslateTo<ApplyingForceHits>();
    }

    private void Thaw(BilliardBall ball) => match.balls.SetFreeze(ball.physBallId, match.balls.GetFreeze(ball) - 1);
}
