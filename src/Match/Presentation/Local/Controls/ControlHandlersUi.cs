using Common.Core.Ui.ControlHandlers;
using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Controls;

/// <summary>The controls beside the table. They come while the player can use them.</summary>
/// <param name="overForce">Lies on the cue to pull.</param>
public sealed class ControlHandlersUi(Node? overForce) : KelvoBehavior
{
    private Billiard _billiard = null!;
    private ControlHandlersWidget _controls;
    private ControlForceUi _forceControl;
    private ControlAngleUi _controlAngleUi;
    private bool _showing;
    private bool _aimWheelAvailableDirty = true;
    private bool _leftHandedDirty = true;

    /// <summary>Looks it up again in the next frame.</summary>
    public void SetAimWheelAvailableDirty() => _aimWheelAvailableDirty = true;

    /// <summary>Looks it up again in the next frame.</summary>
    public void SetLeftHandedDirty() => _leftHandedDirty = true;

    protected override Node Build()
    {
        var root = New(() => new ControlHandlersWidget(New(out _forceControl).Add(overForce), New(out _controlAngleUi)), out _controls);
        _controls.dragAreaLayout.GetOrAdd<CoreDragAreaLayout>();
        _forceControl.SetUp(_controls.forceDrag, _controls.forcePointer, _controls.dragAreaLayout.forceDragFinishZone);
        _controlAngleUi.SetUp(_controls.angleDrag);
        return root;
    }

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _controls.showHideAnimationController.SetNormalizedTimeWithStop(0);
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += RefreshVisibility;
        _billiard.controlStateEvents.onControlStateChanged += RefreshVisibility;
        _billiard.aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal += SetAimWheelAvailableDirty;
        _billiard.leftHandedEvents.onLeftHandedChangedExternal += SetLeftHandedDirty;
        RefreshVisibility();
    }

    protected override void OnUpdate()
    {
        if (_aimWheelAvailableDirty)
            SetAimWheelAvailable(_billiard.aimWheelAvailabilityModel.isAvailable);
        if (_leftHandedDirty)
            _controls.SetLeftHanded(_billiard.leftHandedModel.isLeftHanded);
        _aimWheelAvailableDirty = _leftHandedDirty = false;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= RefreshVisibility;
        _billiard.controlStateEvents.onControlStateChanged -= RefreshVisibility;
        _billiard.aimWheelAvailabilityEvents.onAimWheelAvailableChangedExternal -= SetAimWheelAvailableDirty;
        _billiard.leftHandedEvents.onLeftHandedChangedExternal -= SetLeftHandedDirty;
    }

    private void SetAimWheelAvailable(bool available)
    {
        _controlAngleUi.sceneObject.SetActive(available);
        _controls.angleDrag.sceneObject.SetActive(available);
    }

    private void RefreshVisibility()
    {
        var isAvailable = _billiard.isControlEnabled;
        if (_showing == isAvailable)
            return;
        _showing = isAvailable;
        _controls.showHideAnimationController.Play(isAvailable);
    }
}
