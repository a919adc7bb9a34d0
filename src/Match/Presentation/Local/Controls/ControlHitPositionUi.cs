using System.Numerics;
using Client.Core.Menus;
using Common.Core.Hud;
using Orvex;
using Quelnum;

namespace Client.Core.Controls;

/// <summary>Moves the point where the cue will hit the ball. Its dialog closes with the end of the drag.</summary>
public sealed class ControlHitPositionUi : KelvoBehavior, IPrepareDrag, IBeginDrag, IDrag, IEndDrag, IPointerClick
{
    private Billiard _billiard = null!;
    private SpinBallPicture _aim = null!;
    private bool _handlerInUse;
    private string _hitPositionDialogName = "";

    public void Prepare(string hitPositionDialogName) => _hitPositionDialogName = hitPositionDialogName;

    public void OnPrepareDrag(PointerEvent pointer) => pointer.useDragThreshold = false;

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (!_billiard.isControlEnabled)
            return;
        _handlerInUse = true;
        ChangePosition(pointer.position);
    }

    public void OnDrag(PointerEvent pointer) => ChangePosition(pointer.position);

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!_handlerInUse)
            return;
        _handlerInUse = false;
        CoreMenuMangerStaticContainer.instance?.HideDialog(_hitPositionDialogName);
    }

    /// <summary>A mouse may click without the slightest movement.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.dragging)
            return;
        OnBeginDrag(pointer);
        OnEndDrag(pointer);
    }

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        _aim = GetOrAdd<SpinBallPicture>();
    }

    protected override void OnStarted()
    {
        _billiard.spinPositionEvents.onSpinPositionChanged += RefreshAim;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += OnHandlersEnableStateChanged;
        _billiard.controlStateEvents.onControlStateChanged += OnHandlersEnableStateChanged;
        RefreshAim();
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _billiard.spinPositionEvents.onSpinPositionChanged -= RefreshAim;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= OnHandlersEnableStateChanged;
        _billiard.controlStateEvents.onControlStateChanged -= OnHandlersEnableStateChanged;
    }

    private void ChangePosition(Vector2 screenPosition)
    {
        if (!_handlerInUse)
            return;
        var spin = (rect.ScreenToLocal(screenPosition) - rect.rect.center) / _aim.reach;
        if (spin.LengthSquared() > 1)
            spin = Vector2.Normalize(spin);
        // to the right of the ball is to the left of its face, as the cue sees it
        _billiard.inputSpinPositionController.Set((QVector2)(spin with { X = -spin.X }));
    }

    private void RefreshAim() => _aim.spin = (Vector2)_billiard.spinPositionModel.spinPosition;

    private void OnHandlersEnableStateChanged()
    {
        if (_billiard.isControlEnabled)
            return;
        _handlerInUse = false;
        if (CoreMenuMangerStaticContainer.instance is { } menus && menus.IsDialogActive(_hitPositionDialogName))
            menus.HideDialog(_hitPositionDialogName);
    }
}
