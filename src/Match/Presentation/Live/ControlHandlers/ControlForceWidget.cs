/*
 * Shows the cue to be pulled and the force as a coloured number, and passes on touches from a
 * separate area. SetUp supplies the two touch sources and must run before the widget is enabled.
 * Input goes out through the events, while the picture changes only when SetCuePosition and
 * SetForceValue are called; a drag alone doesn't move the cue here.
 */
using System.Numerics;
using Art.Table;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.UI.InputHandlers;
using Common.Core.Visualizers.Cue;
using Orvex;
using Ui.Templates;
using static Common.Core.Hud.HudParts;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>The cue beside the table, to be pulled down and let go, and the force that it has gathered.</summary>
public sealed class ControlForceWidget : KelvoBehavior, ICuePullInputListener, ICuePullInputView, ICueForceInputView
{
    private PullSliderPicture _cue;
    private Text _forceText;
    private FilteredDrag _filteredDrag = null!;
    private PointerActionsHandler _pointerActionsHandler = null!;
    private RectTransform _referenceParentTransform;

    public event Action<Vector2, Vector2>? onDrag;
    public event Action<PointerEvent>? onPointerDown;
    public event Action<PointerEvent>? onPointerUp;
    public event Action<PointerEvent>? onPointerExit;

    public RectTransform referenceParentTransform => _referenceParentTransform;
    /// <summary>
    /// Follows the height of the reference transform, so the same pull stays the same share of it
    /// at any size.
    /// </summary>
    public float maxOffset => _referenceParentTransform.size.Y;
    public Vector3 defaultLocalPosition => Vector3.Zero;
    public Curve hitMovementCurve => PullSliderPicture.hitMovementCurve;

    /// <summary>Touches come from the room around the cue.</summary>
    public void SetUp(FilteredDrag filteredDrag, PointerActionsHandler pointerActionsHandler)
        => (_filteredDrag, _pointerActionsHandler) = (filteredDrag, pointerActionsHandler);

    /// <param name="cuePreviewTemplate">Of the player's own cue.</param>
    public void Prepare(SceneObject cuePreviewTemplate)
    {
        // Clears the number left from before. The template must carry a CuePreview, whose look the
        // cue takes on.
        SetForceValue(0, 0);
        _cue.SetCue(cuePreviewTemplate.GetComponent<CuePreview>()!.look);
    }

    /// <summary>
    /// Turns a downward offset into a share of the way: at a height of 600, y = -150 gives .25.
    /// Nothing is clamped here, so a position above the default gives a negative pull.
    /// </summary>
    public void SetCuePosition(Vector3 localPosition) => _cue.pull = (defaultLocalPosition.Y - localPosition.Y) / maxOffset;

    /// <summary>
    /// The number and its colour come from separate arguments, so the caller must keep them in
    /// step.
    /// </summary>
    public void SetForceValue(int viewForce, float normalizedViewForce)
    {
        _forceText.text = $"{viewForce}";
        _forceText.color = ForceColor.At(normalizedViewForce).ToColor();
    }

    protected override Node Build() => PullSlider(out _cue, out _referenceParentTransform, out _forceText);

    protected override void OnEnabled()
    {
        _filteredDrag.onDrag += OnDrag;
        _pointerActionsHandler.onPointerDown += OnPointerDown;
        _pointerActionsHandler.onPointerUp += OnPointerUp;
        _pointerActionsHandler.onPointerExit += OnPointerExit;
    }

    /// <summary>
    /// Mirrors OnEnabled; a handler left on would be called twice after the next enabling.
    /// </summary>
    protected override void OnDisabled()
    {
        _filteredDrag.onDrag -= OnDrag;
        _pointerActionsHandler.onPointerDown -= OnPointerDown;
        _pointerActionsHandler.onPointerUp -= OnPointerUp;
        _pointerActionsHandler.onPointerExit -= OnPointerExit;
    }

    private void OnDrag(Vector2 position, Vector2 delta) => onDrag?.Invoke(position, delta);

    private void OnPointerDown(PointerEvent pointer) => onPointerDown?.Invoke(pointer);

    private void OnPointerUp(PointerEvent pointer) => onPointerUp?.Invoke(pointer);

    private void OnPointerExit(PointerEvent pointer) => onPointerExit?.Invoke(pointer);
}
