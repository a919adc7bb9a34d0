using Common.Core.Common.Api;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CueAngle = Common.Core.Components.CueAngle;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget;
using static Common.Core.Configuration.BallAimHintsConfig;

namespace Common.Core.Processes.BallAimHintHighlighting;

public static class ShowConditionsFactory
{
    /// <summary>The conditions that the club asks for.</summary>
    public static ICondition GetCondition(float idlingTime, float noAimingTime, ClubBallAimHints ballAimHintsConfig,
        ControlState.IModel controlStateModel, ControlState.IEvents controlStateEvents,
        PlayerBallsTarget.IEvents localPlayerBallsTargetEvents, ControllingParticipant.IIsPlayerTurn controllingParticipantModel,
        CueAngle.IEvents cueAngleEvents, ITargetAimState targetAimState, IExternalTimer externalTimer)
    {
        var conditions = new List<ICondition>();
        if (ballAimHintsConfig.conditions.HasFlag(ClubBallAimHints.Condition.TargetChange))
        {
            conditions.Add(new TargetGroupChangedShowCondition(
                controlStateModel, controlStateEvents, localPlayerBallsTargetEvents, controllingParticipantModel));
        }
        if (ballAimHintsConfig.conditions.HasFlag(ClubBallAimHints.Condition.NoTargetAim))
        {
            conditions.Add(new NoAimingShowCondition(
                externalTimer, controlStateModel, controlStateEvents, controllingParticipantModel, targetAimState, noAimingTime));
        }
        if (ballAimHintsConfig.conditions.HasFlag(ClubBallAimHints.Condition.Idling))
        {
            conditions.Add(new IdlingShowCondition(
                externalTimer, controlStateModel, controlStateEvents, controllingParticipantModel, cueAngleEvents, idlingTime));
        }
        return new ConditionsAggregator(conditions);
    }
}
