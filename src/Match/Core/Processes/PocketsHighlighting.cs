/*
 * Gives each pocket's highlighter a state worked out from the control state and the called
 * pocket's id. PocketsHighlightingLegacy does the work; PocketsHighlighting only adds a callback
 * that colours the called pocket by whose turn it is. A change of control state merely sets a
 * flag, and the next Tick repaints the pockets, so several changes within a frame cost one
 * repaint.
 */
using Common.Core.Components.ControlState;
using Common.Core.Configuration.Pockets;
using Common.Core.Visualizers.Table;
using CalledPocket = Common.Core.Components.CalledPocket;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;

namespace Common.Core.Processes.PocketsHighlighting;

/// <summary>Shows the called pocket in the colour of the player who called it.</summary>
public sealed class PocketsHighlighting(ControllingParticipant.IIsPlayerTurn controllingParticipantModel,
    CalledPocket.IModel calledPocketModel, IModel controlStateModel, IEvents controlStateEvents,
    IReadOnlyList<IPocketBinding> pocketsPockets, Highlight pocketsHighlightConfig)
    : PocketsHighlightingLegacy(calledPocketModel, controlStateModel, controlStateEvents, pocketsPockets,
        pocket => pocket.SetCalledColor(controllingParticipantModel.isPlayerTurn
            ? pocketsHighlightConfig.localPlayerColor
            : pocketsHighlightConfig.opponentColor));

/// <summary>Marks the pockets while one may be called, and then the called one.</summary>
public class PocketsHighlightingLegacy
{
    private readonly IReadOnlyList<IPocketBinding> _pocketsPockets;
    private readonly IModel _controlStateModel;
    private readonly CalledPocket.IModel _calledPocketModel;
    private readonly IEvents _controlStateEvents;
    /// <summary>
    /// Null when the public constructor was used; the called pocket then gets its state but no
    /// colour from here.
    /// </summary>
    private readonly Action<IPocketHighlighter>? _onCalled;
    private bool _isDirty;

    public PocketsHighlightingLegacy(CalledPocket.IModel calledPocketModel, IModel controlStateModel, IEvents controlStateEvents,
        IReadOnlyList<IPocketBinding> pocketsPockets)
        : this(calledPocketModel, controlStateModel, controlStateEvents, pocketsPockets, null)
    {
    }

    protected PocketsHighlightingLegacy(CalledPocket.IModel calledPocketModel, IModel controlStateModel, IEvents controlStateEvents,
        IReadOnlyList<IPocketBinding> pocketsPockets, Action<IPocketHighlighter>? onCalled)
    {
        _calledPocketModel = calledPocketModel;
        _controlStateModel = controlStateModel;
        _controlStateEvents = controlStateEvents;
        _pocketsPockets = pocketsPockets;
        _onCalled = onCalled;
        _controlStateEvents.onControlStateChanged += OnControlStateChanged;
        // The event reports only later changes, so the state at construction has to be painted
        // here.
        RefreshPockets();
    }

    public void Deinitialize() => _controlStateEvents.onControlStateChanged -= OnControlStateChanged;

    public void Tick()
    {
        if (!_isDirty)
            return;
        RefreshPockets();
        // Cleared last, so if the repaint throws, the next tick tries again.
        _isDirty = false;
    }

    private void OnControlStateChanged() => _isDirty = true;

    private void RefreshPockets()
    {
        var state = _controlStateModel.state;
        foreach (var pocket in _pocketsPockets)
        {
            // The called pocket takes precedence: with pocket 3 called during CallingPocket,
            // pocket 3 gets Called and the others Calling. In the state Disabled even the called
            // pocket gets Disabled.
            if (pocket.id == _calledPocketModel.pocketId && state != State.Disabled)
            {
                // The colour goes first, so the highlighter already has it when it changes to
                // Called.
                _onCalled?.Invoke(pocket.pocketHighlighter);
                pocket.pocketHighlighter.SetState(PocketHighlightState.Called);
            }
            else
            {
                pocket.pocketHighlighter.SetState(
                    state == State.CallingPocket ? PocketHighlightState.Calling : PocketHighlightState.Disabled);
            }
        }
    }
}
