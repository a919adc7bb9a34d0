using System.Numerics;
using Common.Core.Components.SpinPosition;
using Common.Core.Processes.UserInputs.Api;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;
using ControlState = Common.Core.Components.ControlState;

namespace Common.Core.Processes.UserInputs.Spin;

/// <summary>Shows the local player's spin; the opponent's stays hidden.</summary>
public sealed class SpinViewRefresher
{
    private readonly IModel _spinPositionModel;
    private readonly IEvents _spinPositionEvents;
    private readonly ControlState.IModel _controlStateModel;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly ISpinView _spinView;

    public SpinViewRefresher(IModel spinPositionModel, IEvents spinPositionEvents, ControlState.IModel controlStateModel,
        ControllingParticipant.IIsPlayerTurn controllingParticipantModel, ISpinView spinView)
    {
        _spinPositionModel = spinPositionModel;
        _spinPositionEvents = spinPositionEvents;
        _controlStateModel = controlStateModel;
        _controllingParticipantModel = controllingParticipantModel;
        _spinView = spinView;
        _spinPositionEvents.onSpinPositionChanged += OnSpinPositionChanged;
    }

    public void Deinitialize() => _spinPositionEvents.onSpinPositionChanged -= OnSpinPositionChanged;

    private void OnSpinPositionChanged()
    {
        if (_controllingParticipantModel.isPlayerTurn
            && _controlStateModel.state is ControlState.State.CallingPocket or ControlState.State.Controlling)
            _spinView.SetSpinPosition((Vector2)_spinPositionModel.spinPosition);
    }
}
