using System.Numerics;
using Client.Core.Analytics;
using Common.Core.Configuration;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.CueWheelAim;
using Common.Core.UI.InputHandlers;
using Orvex;
using Quelnum;

namespace Client.Core.Controls;

/// <summary>The wheel that turns the cue finely, the slower the finer.</summary>
public sealed partial class ControlAngleUi : KelvoBehavior
{
    private Billiard _billiard = null!;
    private WheelSpeed _wheelSpeed = null!;
    private AimWheelPicture _wheel;
    private FilteredDrag _filteredDrag = null!;
    private bool _handlerInUse;

    /// <summary>Touches come from the room around the wheel.</summary>
    public void SetUp(FilteredDrag filteredDrag) => _filteredDrag = filteredDrag;

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _wheelSpeed = new WheelSpeed(
            CoreConfigurationStaticContainer.instance.wheelControlAimAngleConfig, _billiard.predictAimToTargetModel, engine);
    }

    protected override void OnEnabled()
    {
        _filteredDrag.onDrag += OnDrag;
        _filteredDrag.onEndDrag += OnEndDrag;
        _filteredDrag.onBeginDrag += OnBeginDrag;
    }

    protected override void OnDisabled()
    {
        _filteredDrag.onDrag -= OnDrag;
        _filteredDrag.onEndDrag -= OnEndDrag;
        _filteredDrag.onBeginDrag -= OnBeginDrag;
    }

    protected override void OnStarted() => _billiard.inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;

    protected override void OnUpdate() => _wheelSpeed.Tick();

    protected override void OnDestroyed()
    {
        if (Billiard.instance != null)
            _billiard.inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
    }

    private void OnBeginDrag(Vector2 position)
    {
        if (!_billiard.isControlEnabled)
            return;
        _handlerInUse = true;
        _billiard.analyticsActionList.Add(new WheelAimingMatchAction());
    }

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        if (!_handlerInUse || !_billiard.isControlEnabled)
            return;
        _billiard.inputCueAngleController.ChangeCueAngle((quelnum)_wheelSpeed.Roll(delta.Y), true);
        _wheel.Roll(delta.Y / engine.density);
    }

    private void OnEndDrag(Vector2 position) => Stop();

    private void OnHandlersEnableStateChanged()
    {
        if (!_billiard.isControlEnabled)
            Stop();
    }

    private void Stop()
    {
        _wheelSpeed.Stop();
        _handlerInUse = false;
    }
}
