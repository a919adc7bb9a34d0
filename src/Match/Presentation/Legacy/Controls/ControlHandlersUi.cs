/*
 * Shows the force slider and the aiming wheel while the player can use them, and swaps their
 * sides. RefreshVisibility listens to both the input lock and the control state and plays one clip
 * forwards or backwards when the combined answer changes. SetLeftHanded moves the controls and
 * their touch areas between fixed roots on either side, so the roots that DragAreaLayout has
 * placed remain where they are.
 */
using Common.Core.Components.ControlState;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Client.Core.Controls;

/// <summary>The controls beside the table. They come while the player can use them, and change sides for left-handed players.</summary>
public sealed partial class ControlHandlersUi : KelvoBehavior
{
    private Billiard _billiard = null!;
    private PingPongAnimationController _showHideAnimationController;
    private RectTransform _leftControlRoot;
    private RectTransform _rightControlRoot;
    private ControlForceUi _forceControl;
    private ControlAngleUi _controlAngleUi;
    private RectTransform _leftDragAreaRoot;
    private RectTransform _rightDragAreaRoot;
    private RectTransform _forceDragArea;
    private RectTransform _angleDragArea;
    private RectTransform _leftDragFinishAreaRoot;
    private RectTransform _rightDragFinishAreaRoot;
    private RectTransform _forceDragFinishArea;
    /// <summary>
    /// Starts false, in line with the clip that OnCreated sets to its beginning.
    /// </summary>
    private bool _showing;
    private bool _leftHanded;

    /// <summary>All that belongs to the aiming wheel.</summary>
    public IReadOnlyList<SceneObject> aimWheelControls => [_controlAngleUi.sceneObject, _angleDragArea.sceneObject];

    public void SetLeftHanded(bool leftHanded)
    {
        // Starting from false is right because Build puts the force on the left; setting the same
        // side again moves nothing.
        if (_leftHanded == leftHanded)
            return;
        _leftHanded = leftHanded;
        // Each control has to move along with its touch area, or a finger on one side would work
        // the control on the other.
        _controlAngleUi.rect.SetParent(leftHanded ? _leftControlRoot : _rightControlRoot, false);
        _angleDragArea.SetParent(leftHanded ? _leftDragAreaRoot : _rightDragAreaRoot, false);
        _forceControl.rect.SetParent(leftHanded ? _rightControlRoot : _leftControlRoot, false);
        _forceDragArea.SetParent(leftHanded ? _rightDragAreaRoot : _leftDragAreaRoot, false);
        // The finish area goes with the force, since a release is judged by it; left behind, it
        // would turn every pull on the new side into a cancelled one.
        _forceDragFinishArea.SetParent(leftHanded ? _rightDragFinishAreaRoot : _leftDragFinishAreaRoot, false);
    }

    protected override void OnCreated()
    {
        _billiard = Billiard.instance;
        // Hides the controls before the first check, so if they are available at once they still
        // slide in.
        _showHideAnimationController.SetNormalizedTimeWithStop(0);
        _billiard.inputLockerEvents.onHandlersEnableStateChanged += RefreshVisibility;
        _billiard.controlStateEvents.onControlStateChanged += RefreshVisibility;
        RefreshVisibility();
    }

    protected override void OnDestroyed()
    {
        // When the match is gone first, there is nothing left to unsubscribe from.
        if (Billiard.instance == null)
            return;
        _billiard.inputLockerEvents.onHandlersEnableStateChanged -= RefreshVisibility;
        _billiard.controlStateEvents.onControlStateChanged -= RefreshVisibility;
    }

    private void RefreshVisibility()
    {
        var isAvailable = _billiard.inputLockerModel.enableHandlers && _billiard.controlStateModel.state == State.Controlling;
        // Two events lead here and often leave the answer unchanged; without this check the clip
        // would be started again each time.
        if (_showing == isAvailable)
            return;
        _showing = isAvailable;
        _showHideAnimationController.Play(isAvailable);
    }
}
