/*
 * Turns drags on a separate touch area into events for aiming, and rolls the picture of the wheel
 * along with them. SetUp hands over the area's FilteredDrag and must come before the widget is
 * enabled, since OnEnabled uses it at once. Enabling and disabling also switch the touch area
 * itself.
 */
using System.Numerics;
using Common.Core.Hud;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.UI.InputHandlers;
using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;

namespace Common.Core.Ui.ControlHandlers;

/// <summary>The wheel beside the table that turns the cue finely.</summary>
public sealed class ControlAngleWidget : KelvoBehavior, ICueWheelAimInputListener
{
    private AimWheelPicture _wheel;
    private FilteredDrag _filteredDrag = null!;

    public event Action<Vector2>? onDrag;
    public event Action? onBeginDrag;
    public event Action? onEndDrag;

    /// <summary>Touches come from the room around the wheel, which is gone together with it.</summary>
    public void SetUp(FilteredDrag filteredDrag) => _filteredDrag = filteredDrag;

    protected override Node Build() => Box().Size(84, 650).As(out _wheel).Style(Untouchable);

    protected override void OnEnabled()
    {
        _filteredDrag.sceneObject.SetActive(true);
        _filteredDrag.onBeginDrag += OnBeginDrag;
        _filteredDrag.onDrag += OnDrag;
        _filteredDrag.onEndDrag += OnEndDrag;
    }

    protected override void OnDisabled()
    {
        _filteredDrag.onBeginDrag -= OnBeginDrag;
        _filteredDrag.onDrag -= OnDrag;
        _filteredDrag.onEndDrag -= OnEndDrag;
        // Switched off with the wheel so that a hidden wheel leaves no active touch area behind.
        _filteredDrag.sceneObject.SetActive(false);
    }

    private void OnBeginDrag(Vector2 position) => onBeginDrag?.Invoke();

    private void OnDrag(Vector2 position, Vector2 delta)
    {
        // Only the vertical part rolls the picture, scaled by the screen's density; listeners get
        // the whole delta unscaled.
        _wheel.Roll(delta.Y / engine.density);
        onDrag?.Invoke(delta);
    }

    private void OnEndDrag(Vector2 position) => onEndDrag?.Invoke();
}
