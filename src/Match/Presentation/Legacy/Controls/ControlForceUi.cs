/*
 * Turns a downward pull beside the table into the force of a shot. A press on the touch area
 * starts the gesture, FilteredDrag's movements set the pull through the input controller, and a
 * release inside the finish area shoots; leaving that area sets the pull back to zero. The view
 * doesn't follow the finger directly: it is redrawn when the model reports a changed pull. Once
 * the control state becomes Hitting, OnUpdate plays the strike. SetUp has to run before the object
 * is enabled.
 */
using System.Numerics;
using Art.Table;
using Client.Core.Analytics;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Hud;
using Common.Core.UI.InputHandlers;
using Common.Core.Visualizers.Cue;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;
using Ui.Templates;

namespace Client.Core.Controls;

/// <summary>The cue beside the table: pulled down it gathers force, let go it shoots. Leaving the room beside the table calls the shot off.</summary>
public sealed partial class ControlForceUi : KelvoBehavior
{
    private Billiard _billiard = null!;
    private CoreConfiguration _config = null!;
    private PullSliderPicture _cue;
    private FilteredDrag _filteredDrag = null!;
    private PointerActionsHandler _pointerActionsHandler = null!;
    private RectTransform _dragArea = null!;
    private Text _forceText;

    /// <summary>As high as the cue's full pull.</summary>
    private RectTransform _parent;
    /// <summary>
    /// Where the finger went down, in the space of `_parent`. The pull is measured from here, so it
    /// starts at zero wherever the press lands.
    /// </summary>
    private Vector2 _pointLocalPosition;
    private bool _handlerInUse;
    /// <summary>
    /// The state as of the last change, kept to tell entering Hitting from leaving it.
    /// </summary>
    private bool _hitting;
    /// <summary>
    /// Seconds left of the strike; at zero or below no strike is being animated.
    /// </summary>
    private float _hittingDelay;
    /// <summary>
    /// Scales only the pull that is shown; the model keeps its value during the strike.
    /// </summary>
    private float _cuePullAnimationPercent = 1;
    private Action? _hitOverride;

    /// <summary>Touches come from one area and may end in another.</summary>
    public void SetUp(FilteredDrag filteredDrag, PointerActionsHandler pointerActionsHandler, RectTransform dragArea)
    {
        _filteredDrag = filteredDrag;
        _pointerActionsHandler = pointerActionsHandler;
        _dragArea = dragArea;
    }

    /// <summary>Runs in place of a shot.</summary>
    public void OverrideHitAction(Action? newHitAction) => _hitOverride = newHitAction;

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _config = CoreConfigurationStaticContainer.instance;
    }

    protected override void OnEnabled()
    {
        _filteredDrag.onDrag += OnDrag;
        _pointerActionsHandler.onPointerUp += OnPointerUp;
        _pointerActionsHandler.onPointerDown += OnPointerDown;
        _pointerActionsHandler.onPointerExit += OnPointerExit;
    }

    protected override void OnDisabled()
    {
        _filteredDrag.onDrag -= OnDrag;
        _pointerActionsHandler.onPointerUp -= OnPointerUp;
        _pointerActionsHandler.onPointerDown -= OnPointerDown;
        _pointerActionsHandler.onPointerExit -= OnPointerExit;
    }

    protected override void OnStarted()
    {
        _billiard.cuePullEvents.onCuePullChanged += OnCuePullChanged;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;
        _billiard.controlStateEvents.onControlStateChanged += OnControlStateChanged;
        _billiard.cueDeckEvents.onCurrentCueChanged += RefreshCue;
        RefreshCue();
        RefreshForceView();
    }

    protected override void OnUpdate()
    {
        if (!_hitting || _hittingDelay <= 0)
            return;
        _hittingDelay -= frame.deltaTime;
        // With a cueHitDelay of .2 and .05 seconds left the curve is read at .75. The last frame
        // usually takes the remaining time below zero, and the clamp then reads the curve at its
        // end.
        _cuePullAnimationPercent = PullSliderPicture.hitMovementCurve.Evaluate(
            Math.Clamp(1 - _hittingDelay / _config.core.hitAnimationTimings.cueHitDelay, 0, 1));
        RefreshCueView();
    }

    protected override void OnApplicationPause(bool paused)
    {
        // The release may never arrive once the application is paused, so the gesture ends here
        // without a shot.
        if (paused && _handlerInUse)
            Cancel();
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _billiard.cuePullEvents.onCuePullChanged -= OnCuePullChanged;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
        _billiard.controlStateEvents.onControlStateChanged -= OnControlStateChanged;
        _billiard.cueDeckEvents.onCurrentCueChanged -= RefreshCue;
    }

    private bool isAvailable => _billiard.inputLockerModel.enableHandlers && _billiard.controlStateModel.state == State.Controlling;

    private void OnPointerDown(PointerEvent pointer)
    {
        if (!isAvailable)
            return;
        _handlerInUse = true;
        _pointLocalPosition = _parent.ScreenToLocal(pointer.position);
        // Starts each gesture without a pull, whatever the last one left.
        ChangeClampedOffset(0);
        _billiard.analyticsActionList.Add(new StartAttemptMatchAction());
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!isAvailable || !_handlerInUse)
            return;
        // Pressed at a height of 500 and now at 380, the finger has pulled by 120. Above the
        // starting point the difference is negative and counts as 0; below the full way it stays
        // at the full pull.
        if (_dragArea.ContainsScreenPoint(position))
            ChangeClampedOffset(Math.Clamp(_pointLocalPosition.Y - _parent.ScreenToLocal(position).Y, 0, _parent.size.Y));
        else
            Cancel();
    }

    /// <summary>
    /// Computes no pull of its own: the shot takes what the last OnDrag set.
    /// </summary>
    private void OnPointerUp(PointerEvent pointer)
    {
        if (!isAvailable || !_handlerInUse)
            return;
        // Comes first, so the gesture is over before a hit or an override can change any state.
        ClearHandler();
        if (!_dragArea.ContainsScreenPoint(pointer.position))
            ChangeClampedOffset(0);
        else if (_hitOverride != null)
            _hitOverride();
        else if (_billiard.cuePullModel.isValidPullValue)
            _billiard.inputHitController.Hit();
        else
            _billiard.inputCuePullController.Set(0, quelnum.Zero);
    }

    /// <summary>
    /// A pull normally leaves the narrow area where it began, so an exit counts only outside the
    /// finish area too.
    /// </summary>
    private void OnPointerExit(PointerEvent pointer)
    {
        if (isAvailable && _handlerInUse && !_dragArea.ContainsScreenPoint(pointer.position))
            Cancel();
    }

    private void OnHandlersEnableStateChanged()
    {
        // Unlike Cancel this keeps the pull: a shot passes here as well when it leaves
        // Controlling, and the strike is drawn from that pull.
        if (!isAvailable)
            ClearHandler();
    }

    private void OnControlStateChanged()
    {
        OnHandlersEnableStateChanged();
        var hitting = _billiard.controlStateModel.state == State.Hitting;
        // Only the step into Hitting starts the clock; another notice of the same state must not
        // start it again.
        if (hitting && !_hitting)
            _hittingDelay = _config.core.hitAnimationTimings.cueHitDelay;
        else if (!hitting && _hitting)
            _cuePullAnimationPercent = 1;
        _hitting = hitting;
    }

    private void Cancel()
    {
        ClearHandler();
        ChangeClampedOffset(0);
    }

    private void ClearHandler()
    {
        _handlerInUse = false;
        _pointLocalPosition = default;
    }

    private void ChangeClampedOffset(float offset)
    {
        // The pull is a share of the full way, 0 to 1. The cue in the deck decides how much force
        // that share gives, so the two are passed separately.
        var pull = offset / _parent.size.Y;
        _billiard.inputCuePullController.Set(pull, (quelnum)_billiard.cueDeckModel.GetNormalizedForce(pull));
    }

    private void OnCuePullChanged()
    {
        // A new pull ends a running strike, or its leftover factor would shrink the cue's shown
        // way.
        _hittingDelay = 0;
        _cuePullAnimationPercent = 1;
        RefreshForceView();
        RefreshCueView();
    }

    private void RefreshCue()
    {
        if (_billiard.inputLockerModel.enableHandlers)
            _cue.SetCue(_billiard.cueDeckModel.cuePreviewPrefab.GetComponent<CuePreview>()!.look);
    }

    private void RefreshForceView()
    {
        var remap = _config.cuesConfig.cueParameterViewRemapForce;
        var force = (int)MathF.Round(Remapper.Remap((float)_billiard.cuePullModel.rawForce, remap));
        // The colour below is taken from this rounded number, so figure and colour agree.
        _forceText.text = force.ToString();
        _forceText.color = ForceColor.At(force / remap[^1].target).ToColor();
    }

    /// <summary>
    /// A pull of .8 halfway through its factor, at .5, is shown as .4. The clamp holds the picture
    /// in range even where the curve overshoots.
    /// </summary>
    private void RefreshCueView() => _cue.pull = Math.Clamp(_billiard.cuePullModel.cuePullValue * _cuePullAnimationPercent, 0, 1);
}
