using Common.Core.Pool8.Api;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Does at this table what the opponent did at theirs, and what the server has decided.</summary>
public sealed class CommandsApplier(InputControllersContainer inputs)
{
    private readonly InputControllersContainer _inputs = inputs;

    public void ApplyCommands(BaseCommand[] commands)
    {
        foreach (var command in commands)
            ApplyCommand(command);
    }

    public void ApplyCommand(BaseCommand command)
    {
        switch (command)
        {
            case RechargeCueCommand:
                _inputs.cueCharge.ChargeUp();
                break;
            case ConsumeCueChargeCommand:
                _inputs.cueCharge.ConsumeCharge();
                break;
            case SetAutoChargeEnabledCommand autoCharge:
                _inputs.cueCharge.SetAutoChargeUp(autoCharge.value);
                break;
            case ApplySoftDeltaCommand soft:
                _inputs.softCurrency.ApplyDelta(soft.delta);
                break;
            case ApplyHardDeltaCommand hard:
                _inputs.hardCurrency.ApplyDelta(hard.delta);
                break;
            case SetCueParameters cue:
                _inputs.selectedCue.RefreshCueSpecificationContext((float)cue.rawForce,
                    new() { force = (float)cue.force, spin = (float)cue.spin, bounce = (float)cue.bounce, accuracy = (float)cue.accuracy },
                    new()
                    {
                        accuracyPredictCoefficient = (float)cue.accuracyPredictCoefficient,
                        bouncePredictCoefficient = (float)cue.bouncePredictCoefficient,
                    });
                break;
            case SetCoreParametersBoosterEffectActiveCommand effect:
                _inputs.boosters[effect.participantIndex].SetEffectActive(effect.effectKey, effect.isActive);
                break;
            case HitCommand:
                _inputs.hit.Hit();
                break;
            case CallPocketCommand call:
                _inputs.callPocket.CallPocket(call.pocketId);
                break;
            case SetCuePullValueCommand pull:
                _inputs.cuePull.Set((float)pull.cuePull, pull.forceNorm);
                break;
            case BaseSpinPositionCommand spin:
                _inputs.spinPosition.Set(spin.position);
                break;
            case StartRotateCueCommand start:
                _inputs.cueAngle.SetCueAngle(start.angle, true);
                break;
            case RotateCueCommand turn:
                _inputs.cueAngle.SetCueAngle(turn.angle, true);
                break;
            case DragBallStartCommand start:
                _inputs.ballDrag.StartDrag(start.ballId);
                break;
            case DragBallCommand drag:
                _inputs.ballDrag.Drag(drag.newPosition);
                break;
            case DragBallEndCommand end:
                _inputs.ballDrag.EndDrag(end.newPosition);
                break;
            case BallAimClickCommand click:
                _inputs.pointerClick.BallAimClick(click.ballId);
                break;
            case ShowReactionCommand reaction:
                _inputs.reactions[reaction.participantIndex].ShowReaction(reaction.reactionKey);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(command), command, null);
        }
    }
}
