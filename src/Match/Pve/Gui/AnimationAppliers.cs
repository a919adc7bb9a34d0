using System.Collections;
using System.Numerics;
using Client.Core;
using Common.Core.Components.BallMoveToShow;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using Common.Core.Visualizers.Effects;
using Common.FlyingEffects;
using QuarnMobile.AsyncOperation.Extensions;

namespace Common.Core.Pve.Scenarios;

/// <summary>Shows what buffs do to the table. The match goes on as soon as a request is marked as shown.</summary>
internal sealed class TableAnimationsApplier
{
    private const float HandAnimationDelay = 0.1f;

    private readonly CoreScenarioContext _context;
    private readonly ComponentsContainer _components;
    private readonly ProcessSlot _hand;
    private readonly ProcessSlot _blast;
    private BuffType? _lastDirtyConsumedPocketBuff;

    public TableAnimationsApplier(CoreScenarioContext context)
    {
        (_context, _components, _hand) = (context, context.components, new(context.parallelProcessor));
        _blast = new(context.parallelProcessor);
        _components.activePocketBuffs.onBuffConsumed += buff => _lastDirtyConsumedPocketBuff = buff;
    }

    private BilliardEffects effects => _context.root.stage.effects;

    public bool IsActive() => _hand.isActive || _blast.isActive;

    public void Tick()
    {
        if (!_blast.isActive)
            ShowBuffs();
        if (!_hand.isActive && _components.ballMoveToShow.GetMoveContext() is { } move)
            _hand.Start(BallMoveProcess(move));
    }

    private void ShowBuffs()
    {
        var sounds = _context.soundsConfig;
        if (_components.blastHitToShow.showPosition is { } position)
        {
            _blast.Start(BlastProcess(position));
            _components.blastHitToShow.SetShown();
        }
        if (_components.reverseStepToShow.needShow)
        {
            _context.PlaySound(sounds.reverseStepSoundName);
            _components.reverseStepToShow.SetShown();
        }
        if (_lastDirtyConsumedPocketBuff is { } buff)
        {
            _context.PlaySound(buff.IsPositiveBuff() ? sounds.pocketBuffSoundName : sounds.pocketDebuffSoundName);
            _lastDirtyConsumedPocketBuff = null;
        }
    }

    private IEnumerator BlastProcess(Vector3 position)
    {
        effects.FireEffect(EffectKeys.BlastHit, position);
        yield return _context.externalTimer.Delay(effects.effectLengthMap[EffectKeys.BlastHit]);
    }

    /// <summary>The ball comes or goes while the hand leaves.</summary>
    private IEnumerator BallMoveProcess(BallMoveContext move)
    {
        var hand = _context.root.stage.table.ballMovingHand;
        (Action arrive, Action leave) grip = move is BallPlaceContext ? (hand.PlaceBallInHand, hand.EmptyHand) : (hand.EmptyHand, hand.PlaceBallInHand);
        hand.sceneObject.SetActive(true);
        hand.SetBallRadius(_context.match.context.ballsContext.ballRadius);
        hand.SetBallTexture(_context.match.balls.GetView(move.ballViewId).texture);
        grip.arrive();
        hand.PrepareHandPositionOutOfScreenOnRightSide(move.position.Y);
        _context.PlaySound(_context.soundsConfig.pveHandBoosterSoundName);
        yield return hand.MoveHandToPosition(move.position).WaitFinishedProcess();
        yield return _context.externalTimer.Delay(HandAnimationDelay);
        grip.leave();
        yield return _context.externalTimer.Delay(HandAnimationDelay);
        _components.ballMoveToShow.SetShown();
        yield return hand.MoveHandOutOfScreenLeft().WaitFinishedProcess();
        hand.sceneObject.SetActive(false);
    }
}

/// <summary>Plays the changes of the attempts on their counter, one after another.</summary>
internal sealed class AttemptsChangeAnimationApplier(MainMenu menu, CoreScenarioContext context)
{
    private const float LandingPause = 0.1f;

    private readonly LeftAttemptsAmountWidget _counter = menu.leftAttemptsAmountWidget;
    private readonly ProcessSlot _change = new(context.parallelProcessor);

    public bool IsActive() => _change.isActive;

    public void Tick()
    {
        if (!_change.isActive && context.components.leftAttemptsCounter.attemptsChangeToShow.TryDequeue(out var change))
            _change.Start(Show(change));
    }

    private IEnumerator Show(BaseAttemptsChangeContext change)
    {
        switch (change)
        {
            case ForcedAttemptsChangeContext forced:
                _counter.SetAmount(forced.amount);
                break;
            case AttemptsChangeWithoutAnimationContext plain:
                _counter.AddAttemptsDiff(plain.diff);
                break;
            case AttemptsChangeByFallContext fall:
                _counter.AddAttemptsByFallDiff(fall.diff);
                break;
            case AttemptsChangeByBuffContext buff:
                menu.flyStartTransform.position = new Vector3(buff.flyStartPosition, 0);
                yield return context.Fly(buff.diff > 0 ? FlyingEffectType.AddAttempt : FlyingEffectType.RemoveAttempt,
                    menu.flyStartTransform, _counter.flyStartTransform, Math.Abs(buff.diff));
                yield return context.externalTimer.Delay(LandingPause);
                _counter.PlayChangeByBuffAnimation(buff.diff);
                break;
        }
        while (_counter.isAnimating)
            yield return null;
    }
}
