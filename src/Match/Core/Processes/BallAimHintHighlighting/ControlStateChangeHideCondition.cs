/*
 * Fires when the control state leaves Controlling. The event carries no previous state, so the
 * last one seen is kept here, starting from the model's state at construction.
 */
using Common.Core.Components.ControlState;

namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>The player may no longer aim.</summary>
public sealed class ControlStateChangeHideCondition : ICondition
{
    private readonly IModel _controlStateModel;
    private State _lastState;

    public event Action? onConditionMet;

    public ControlStateChangeHideCondition(IModel controlStateModel, IEvents controlStateEvents)
    {
        _controlStateModel = controlStateModel;
        _lastState = controlStateModel.state;
        controlStateEvents.onControlStateChanged += OnControlStateChanged;
    }

    public void Reset() => _lastState = _controlStateModel.state;

    private void OnControlStateChanged()
    {
        // Taken before Reset replaces it. Going from Controlling to Hitting fires; the way back
        // doesn't.
        var wasControlling = _lastState == State.Controlling;
        Reset();
        if (wasControlling && _lastState != State.Controlling)
            onConditionMet?.Invoke();
    }
}
