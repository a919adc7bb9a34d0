using System.Collections;
using System.Numerics;
using Common.CancellationToken;
using Common.Core.Processes.UserInputs.Spin;
using Common.Core.Ui.ControlHandlers;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;

namespace Client.Core.Dialogs;

/// <summary>What goes on in an open spin dialog: one drag on the cue ball's face, whose end closes it.</summary>
public sealed class SpinChoice(ControlSpinWidget widget, TableComponents components, TableInputs inputs)
{
    /// <summary>For whoever has to hear of the drag.</summary>
    public InputHandler inputHandler { get; } = new(widget, components.controlState,
        components.inputsCapture, components.inputsCapture, components.inputsCapture, inputs.spinPosition);

    public IEnumerator Process(IUiInputClickRegistrator closeClickRegistrator, ICancellationToken cancellationToken)
    {
        var closed = new CancellationToken(cancellationToken);
        inputHandler.onStopInput += closed.CancelRequest;
        components.spinPosition.onSpinPositionChanged += Refresh;
        yield return new Builder().AddAction(closeClickRegistrator, closed.CancelRequest).Build().LoopProcess(closed);
        components.spinPosition.onSpinPositionChanged -= Refresh;
        // also ends a drag that is under way
        inputHandler.Deinitialize();

        // the next turn's spin isn't shown while the dialog leaves
        void Refresh()
        {
            if (!closed.IsCancellationRequested())
                widget.SetSpinPosition((Vector2)components.spinPosition.spinPosition);
        }
    }
}
