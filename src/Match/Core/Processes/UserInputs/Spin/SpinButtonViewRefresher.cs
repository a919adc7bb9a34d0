using Common.Core.Components.ControlState;
using Common.Core.Processes.UserInputs.Api;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;

namespace Common.Core.Processes.UserInputs.Spin;

/// <summary>Shows the spin button in the local player's turn, also before the pocket is called.</summary>
public sealed class SpinButtonViewRefresher
{
    private readonly ISpinButtonView _spinButtonView;
    private readonly IModel _controlStateModel;
    private readonly IEvents _controlStateEvents;
    private readonly ControllingParticipant.IIsPlayerTurn _controllingParticipantModel;
    private readonly ControllingParticipant.IEvents _controllingParticipantEvents;

    public SpinButtonViewRefresher(IModel controlStateModel, IEvents controlStateEvents,
        ControllingParticipant.IIsPlayerTurn controllingParticipantModel, ControllingParticipant.IEvents controllingParticipantEvents,
        ISpinButtonView spinButtonView)
    {
        _controlStateModel = controlStateModel;
        _controlStateEvents = controlStateEvents;
        _controllingParticipantModel = controllingParticipantModel;
        _controllingParticipantEvents = controllingParticipantEvents;
        _spinButtonView = spinButtonView;
        _controllingParticipantEvents.onChanged += Refresh;
        _controlStateEvents.onControlStateChanged += Refresh;
        Refresh();
    }

    public void Deinitialize()
    {
        _controllingParticipantEvents.onChanged -= Refresh;
        _controlStateEvents.onControlStateChanged -= Refresh;
    }

    private void Refresh() => _spinButtonView.SetVisible(
        _controllingParticipantModel.isPlayerTurn && _controlStateModel.state is State.CallingPocket or State.Controlling);
}
