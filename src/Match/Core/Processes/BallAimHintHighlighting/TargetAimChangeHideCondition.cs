using Common.Core.Components.ControlState;

namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>The player has found a ball to aim at.</summary>
public sealed class TargetAimChangeHideCondition : ICondition
{
    public event Action? onConditionMet;

    public TargetAimChangeHideCondition(IModel controlStateModel, ITargetAimState targetAimState) =>
        targetAimState.onAimingChanged += isAiming =>
        {
            if (isAiming && controlStateModel.state == State.Controlling)
                onConditionMet?.Invoke();
        };

    public void Reset()
    {
    }
}
