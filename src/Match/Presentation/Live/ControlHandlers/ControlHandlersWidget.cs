using System.Numerics;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.UI.InputHandlers;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>
/// The sides of the table: the cue to pull stands at one, the aiming wheel at the other, and left-handed players have them
/// changed over. Both are touched anywhere between the table and the edge of the window.
/// </summary>
/// <param name="force">The cue to pull.</param>
/// <param name="angle">The aiming wheel.</param>
public sealed partial class ControlHandlersWidget(Node force, Node angle) : KelvoBehavior, IControlHandlersWidget, IGrip
{
    private RectTransform _leftControlRoot;
    private RectTransform _rightControlRoot;
    private RectTransform _leftDragAreaRoot;
    private RectTransform _rightDragAreaRoot;
    private RectTransform _forceDragArea;
    private RectTransform _angleDragArea;
    private RectTransform _leftDragFinishAreaRoot;
    private RectTransform _rightDragFinishAreaRoot;
    private RectTransform _forceDragFinishArea;
    private DragAreaLayout _dragAreaLayout;
    private PingPongAnimationController _showHideAnimationController;
    private bool _leftHanded;

    public DragAreaLayout dragAreaLayout => _dragAreaLayout;
    public FilteredDrag forceDrag => _forceDragArea.GetComponent<FilteredDrag>()!;
    public PointerActionsHandler forcePointer => _forceDragArea.GetComponent<PointerActionsHandler>()!;
    public FilteredDrag angleDrag => _angleDragArea.GetComponent<FilteredDrag>()!;

    /// <summary>Lets both controls slide in from the edges of the window.</summary>
    public PingPongAnimationController showHideAnimationController => _showHideAnimationController;

    public void SetLeftHanded(bool leftHanded)
    {
        if (_leftHanded == leftHanded)
            return;
        _leftHanded = leftHanded;
        angle.rect.SetParent(leftHanded ? _leftControlRoot : _rightControlRoot, false);
        _angleDragArea.SetParent(leftHanded ? _leftDragAreaRoot : _rightDragAreaRoot, false);
        force.rect.SetParent(leftHanded ? _rightControlRoot : _leftControlRoot, false);
        _forceDragArea.SetParent(leftHanded ? _rightDragAreaRoot : _leftDragAreaRoot, false);
        _forceDragFinishArea.SetParent(leftHanded ? _rightDragFinishAreaRoot : _leftDragFinishAreaRoot, false);
    }

    bool IGrip.IsAt(Vector2 screenPoint) => _leftControlRoot.GetComponent<CanvasGroup>() is { alpha: > .5f }
        && (_leftControlRoot.ContainsScreenPoint(screenPoint) || _rightControlRoot.ContainsScreenPoint(screenPoint));
}
