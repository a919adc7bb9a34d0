using Common.Core.Common.Ui;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using CoreParametersBooster = Common.Core.Components.CoreParametersBooster;
using DraggingBall = Common.Core.Components.DraggingBall;

namespace Common.Pool.Core.Processes.CoreParametersBoosters;

/// <param name="controllingParticipantModel">Whose booster counts.</param>
/// <param name="coreParametersBoosterModels">By participant.</param>
/// <param name="draggingBallModel">Hides the badge during a drag.</param>
/// <param name="controlStateModel">The badge belongs to aiming.</param>
public sealed class ForceBuffImpactContextFactory(ControllingParticipant.IModel controllingParticipantModel,
    IReadOnlyList<CoreParametersBooster.IModel> coreParametersBoosterModels, DraggingBall.IModel draggingBallModel,
    ControlState.IModel controlStateModel)
{
    private CoreParametersBooster.IModel boosterModel => coreParametersBoosterModels[controllingParticipantModel.controllingIndex];

    public bool IsForceBuffImpactWidgetActive() =>
        !draggingBallModel.dragging
        && controlStateModel.state == ControlState.State.Controlling
        && boosterModel.hasBooster
        && boosterModel.TryGetEffectView<FirstStrikeForceBuffEffect>(out var effect)
        && effect.isActive;

    public CoreParametersBuffImpactWidget.Context? GetForceBuffImpactWidgetContext() =>
        boosterModel.hasBooster && boosterModel.TryGetEffectView<FirstStrikeForceBuffEffect>(out var effect)
            ? new CoreParametersBuffImpactWidget.Context
            {
                buffIcon = effect.buffIcon,
                backgroundGradient = effect.buffBackgroundGradient,
                impactValueText = FormatImpactValue(effect.effectValue),
            }
            : null;

    public static string FormatImpactValue(float value) => BuffImpactText.Format(value);
}
