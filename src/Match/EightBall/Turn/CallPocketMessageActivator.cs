/*
 * Shows the message about calling a pocket when the control state changes to CallingPocket, and
 * hides it on a change to any other state. StartListener only subscribes and doesn't look at the
 * state of that moment, so the message waits for the next change.
 */
using Client.Core.Messages;
using Common.Core.Components.ControlState;

namespace Client.Core.Turn;

/// <summary>Asks the local player to call a pocket for as long as that has to be done.</summary>
public sealed class CallPocketMessageActivator(BilliardSmallMessages billiardSmallMessages, IModel controlStateModel, IEvents controlStateEvents)
{
    private const string MessageKey = "CallingPocket";

    private bool _callingPocketMessageShown;

    public void StartListener() => controlStateEvents.onControlStateChanged += OnControlStateChanged;

    public void FinishListener()
    {
        // Unsubscribes before hiding, so that no later change of state can bring the message back.
        controlStateEvents.onControlStateChanged -= OnControlStateChanged;
        SetMessageShown(false);
    }

    private void OnControlStateChanged() => SetMessageShown(controlStateModel.state == State.CallingPocket);

    private void SetMessageShown(bool isShown)
    {
        // Changes between two other states end here, so HideMessage is called only for a message
        // that was shown.
        if (_callingPocketMessageShown == isShown)
            return;
        _callingPocketMessageShown = isShown;
        if (isShown)
            billiardSmallMessages.ShowMessage(MessageKey);
        else
            billiardSmallMessages.HideMessage(MessageKey);
    }
}
