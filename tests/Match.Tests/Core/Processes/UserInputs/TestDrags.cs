/*
 * Turns places in table metres into the drag events that input handlers listen for, and answers as
 * the camera at the same scale, so both agree on where things are. A gesture is Begin, some Moves
 * and End, with _position holding the last screen place in between. Each of these calls raises
 * both the plain events and those of the wheel.
 */
using System.Numerics;
using Common.Core.Camera;
using Common.Core.Processes.UserInputs.Api;

namespace Common.Core.Processes.UserInputs;

/// <summary>A finger on the table, which is seen at 500 pixels to a metre.</summary>
internal sealed class TestDrags : ICueTableAimInputListener, IBallDragInputListener, ICueWheelAimInputListener, IBilliardCamera
{
    private const float Zoom = 500;

    private static readonly Vector2 _middle = new(960, 540);

    private Vector2 _position;
    private Action? _onBeginWheelDrag;
    private Action? _onEndWheelDrag;
    private Action<Vector2>? _onWheelDrag;

    public event Action<Vector2>? onBeginDrag;
    public event Action<Vector2, Vector2>? onDrag;
    public event Action<Vector2>? onEndDrag;

    /// <summary>
    /// The wheel's events share names with the public ones but carry other arguments, so they need
    /// explicit implementations with fields of their own.
    /// </summary>
    event Action<Vector2>? ICueWheelAimInputListener.onDrag { add => _onWheelDrag += value; remove => _onWheelDrag -= value; }
    event Action? ICueWheelAimInputListener.onBeginDrag { add => _onBeginWheelDrag += value; remove => _onBeginWheelDrag -= value; }
    event Action? ICueWheelAimInputListener.onEndDrag { add => _onEndWheelDrag += value; remove => _onEndWheelDrag -= value; }

    /// <summary>Places are on the table, in metres.</summary>
    public void Begin(float x, float y)
    {
        _position = ToScreen(x, y);
        onBeginDrag?.Invoke(_position);
        _onBeginWheelDrag?.Invoke();
    }

    public void Move(float x, float y)
    {
        // Targets are absolute, and the delta is the step from the last place: (0.6, 0) to (0,
        // -0.6) gives (-300, -300) pixels.
        var delta = ToScreen(x, y) - _position;
        _position += delta;
        onDrag?.Invoke(_position, delta);
        _onWheelDrag?.Invoke(delta);
    }

    public void End()
    {
        onEndDrag?.Invoke(_position);
        _onEndWheelDrag?.Invoke();
    }

    public static Vector2 ToScreen(float x, float y) => _middle + Zoom * new Vector2(x, y);

    public Vector2 GetScreenPosition(Vector3 worldPosition) => ToScreen(worldPosition.X, worldPosition.Z);

    public float GetScreenBallRadius(float radius, Vector3 worldPosition) => radius * Zoom;

    public Vector3 GetWorldPosition(Vector2 screenPosition)
    {
        var place = (screenPosition - _middle) / Zoom;
        // Undoes ToScreen for X and Z only; the height is a fixed 10, whatever the ball's own
        // height.
        return new Vector3(place.X, 10, place.Y);
    }
}
