using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget;

namespace Common.Core.Processes.BallAimHintHighlighting;

/// <summary>The player has to pot other balls than before; waits until the player may aim at them.</summary>
public sealed class TargetGroupChangedShowCondition : ICondition
{
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private bool _needShow;

    public event Action? onConditionMet;

    public TargetGroupChangedShowCondition(ControlState.IModel controlStateModel, ControlState.IEvents controlStateEvents,
        PlayerBallsTarget.IEvents localPlayerBallsTargetEvents, ControllingParticipant.IIsPlayerTurn controllingParticipantModel)
    {
        _controlStateModel = controlStateModel;
        _controllingParticipantModel = controllingParticipantModel;
        controlStateEvents.onControlStateChanged += OnControlStateChanged;
        localPlayerBallsTargetEvents.onTargetBallsChanged += OnTargetBallsChanged;
    }

    public void Reset() => _needShow = false;

    private void OnTargetBallsChanged()
    {
        if (_controlStateModel.state == ControlState.State.Controlling)
            onConditionMet?.Invoke();
        else
            _needShow = true;
    }

    private void OnControlStateChanged()
    {
        if (!_needShow || _controlStateModel.state != ControlState.State.Controlling || !_controllingParticipantModel.isPlayerTurn)
            return;
        onConditionMet?.Invoke();
        _needShow = false;
    }
}
