using System.Numerics;
using Client.Core.Analytics;
using Common.Core.Configuration;
using Common.Core.Processes.UserInputs.CuePull;
using Common.Core.Ui.ControlHandlers;
using Common.Core.UI.InputHandlers;
using Orvex;
using Quelnum;
using static Orvex.Nodes;

namespace Client.Core.Controls;

/// <summary>The cue beside the table: pulled down it gathers force, let go it shoots. Leaving the room beside the table calls the shot off.</summary>
public sealed class ControlForceUi : KelvoBehavior
{
    private Billiard _billiard = null!;
    private ControlForceWidget _view;
    private ViewRefresher _viewRefresher = null!;
    private RectTransform _dragArea = null!;
    private Vector2 _pointLocalPosition;
    private bool _handlerInUse;
    private Action? _hitOverride;

    /// <summary>Touches come from one area and may end in another.</summary>
    public void SetUp(FilteredDrag filteredDrag, PointerActionsHandler pointerActionsHandler, RectTransform dragArea)
    {
        _view.SetUp(filteredDrag, pointerActionsHandler);
        _dragArea = dragArea;
    }

    /// <summary>Runs in place of a shot.</summary>
    public void OverrideHitAction(Action? newHitAction) => _hitOverride = newHitAction;

    protected override Node Build() => New(out _view);

    protected override void OnCreated()
    {
        var config = CoreConfigurationStaticContainer.instance;
        _billiard = Billiard.instance;
        _viewRefresher = new ViewRefresher(_billiard.cuePullModel, _billiard.cuePullEvents, _billiard.controlStateModel,
            _billiard.controlStateEvents, _view, _view, config.core.hitAnimationTimings.cueHitDelay, config.cuesConfig);
    }

    protected override void OnEnabled()
    {
        _view.onDrag += OnDrag;
        _view.onPointerUp += OnPointerUp;
        _view.onPointerDown += OnPointerDown;
        _view.onPointerExit += OnPointerExit;
    }

    protected override void OnDisabled()
    {
        _view.onDrag -= OnDrag;
        _view.onPointerUp -= OnPointerUp;
        _view.onPointerDown -= OnPointerDown;
        _view.onPointerExit -= OnPointerExit;
    }

    protected override void OnStarted()
    {
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;
        _billiard.controlStateEvents.onControlStateChanged += OnHandlersEnableStateChanged;
        _billiard.cueDeckEvents.onCurrentCueChanged += RefreshCue;
        RefreshCue();
    }

    protected override void OnUpdate() => _viewRefresher.Tick(frame.deltaTime);

    protected override void OnApplicationPause(bool paused)
    {
        if (paused && _handlerInUse)
            Cancel();
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _viewRefresher.Deinitialize();
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
        _billiard.controlStateEvents.onControlStateChanged -= OnHandlersEnableStateChanged;
        _billiard.cueDeckEvents.onCurrentCueChanged -= RefreshCue;
    }

    private void OnPointerDown(PointerEvent pointer)
    {
        if (!_billiard.isControlEnabled)
            return;
        _handlerInUse = true;
        _pointLocalPosition = _view.referenceParentTransform.ScreenToLocal(pointer.position);
        ChangeClampedOffset(0);
        _billiard.analyticsActionList.Add(new StartAttemptMatchAction());
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_billiard.isControlEnabled || !_handlerInUse)
            return;
        if (_dragArea.ContainsScreenPoint(position))
            ChangeClampedOffset(Math.Clamp(_pointLocalPosition.Y - _view.referenceParentTransform.ScreenToLocal(position).Y, 0, _view.maxOffset));
        else
            Cancel();
    }

    private void OnPointerUp(PointerEvent pointer)
    {
        if (!_billiard.isControlEnabled || !_handlerInUse)
            return;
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

    private void OnPointerExit(PointerEvent pointer)
    {
        if (_billiard.isControlEnabled && _handlerInUse && !_dragArea.ContainsScreenPoint(pointer.position))
            Cancel();
    }

    private void OnHandlersEnableStateChanged()
    {
        if (!_billiard.isControlEnabled)
            ClearHandler();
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
        var pull = offset / _view.maxOffset;
        _billiard.inputCuePullController.Set(pull, (quelnum)_billiard.cueDeckModel.GetNormalizedForce(pull));
    }

    private void RefreshCue()
    {
        if (_billiard.inputLockerModel.enableHandlers)
            _view.Prepare(_billiard.cueDeckModel.cuePreviewPrefab);
    }
}
