using Common.Core.Pool8.Api;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Does at this table what the opponent did at theirs, and what the server has decided.</summary>
public sealed class CommandsApplier(InputControllersContainer inputs)
{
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
                inputs.cueCharge.ChargeUp();
                break;
            case ConsumeCueChargeCommand:
                inputs.cueCharge.ConsumeCharge();
                break;
            case SetAutoChargeEnabledCommand autoCharge:
                inputs.cueCharge.SetAutoChargeUp(autoCharge.value);
                break;
            case ApplySoftDeltaCommand soft:
                inputs.softCurrency.ApplyDelta(soft.delta);
                break;
            case ApplyHardDeltaCommand hard:
                inputs.hardCurrency.ApplyDelta(hard.delta);
                break;
            case SetCueParameters cue:
                inputs.selectedCue.RefreshCueSpecificationContext((float)cue.rawForce,
                    new() { force = (float)cue.force, spin = (float)cue.spin, bounce = (float)cue.bounce, accuracy = (float)cue.accuracy },
                    new()
                    {
                        accuracyPredictCoefficient = (float)cue.accuracyPredictCoefficient,
                        bouncePredictCoefficient = (float)cue.bouncePredictCoefficient,
                    });
                break;
            case SetCoreParametersBoosterEffectActiveCommand effect:
                inputs.boosters[effect.participantIndex].SetEffectActive(effect.effectKey, effect.isActive);
                break;
            case HitCommand:
                inputs.hit.Hit();
                break;
            case CallPocketCommand call:
                inputs.callPocket.CallPocket(call.pocketId);
                break;
            case SetCuePullValueCommand pull:
                inputs.cuePull.Set((float)pull.cuePull, pull.forceNorm);
                break;
            case BaseSpinPositionCommand spin:
                inputs.spinPosition.Set(spin.position);
                break;
            case StartRotateCueCommand start:
                inputs.cueAngle.SetCueAngle(start.angle, true);
                break;
            case RotateCueCommand turn:
                inputs.cueAngle.SetCueAngle(turn.angle, true);
                break;
            case DragBallStartCommand start:
                inputs.ballDrag.StartDrag(start.ballId);
                break;
            case DragBallCommand drag:
                inputs.ballDrag.Drag(drag.newPosition);
                break;
            case DragBallEndCommand end:
                inputs.ballDrag.EndDrag(end.newPosition);
                break;
            case BallAimClickCommand click:
                inputs.pointerClick.BallAimClick(click.ballId);
                break;
            case ShowReactionCommand reaction:
                inputs.reactions[reaction.participantIndex].ShowReaction(reaction.reactionKey);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(command), command, null);
        }
    }
}
