/*
 * Checks how a touch on the face of the ball becomes spin. The test class is itself the listener
 * given to Spin.InputHandler, so each test first creates the handler, which subscribes, and then
 * raises the drag events directly; with no subscriber they would be null. Places are measured from
 * _center and divided by aimZoneRadius, and the result is read back from the match through spin.
 */
using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Processes.UserInputs.Api;
using Orvex;

namespace Common.Core.Processes.UserInputs;

public class SpinTests : ISpinInputListener
{
    private static readonly Vector2 _center = new(500, 400);

    private readonly TestMatch _match = new([Vector2.Zero]);

    public SpinTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        dragZoneTransform = new SceneObject("ball", canvas).GetOrAdd<RectTransform>();
        dragZoneTransform.anchorMin = dragZoneTransform.anchorMax = Vector2.Zero;
        dragZoneTransform.anchoredPosition = _center;
        dragZoneTransform.SetSize(new Vector2(200));
    }

    public event Action<Vector2, Vector2>? onDrag;
    public event Action<Vector2>? onBeginDrag;
    public event Action<Vector2>? onEndDrag;

    public RectTransform dragZoneTransform { get; }
    public float aimZoneRadius => 100;
    public Vector3 defaultAimLocalPosition => Vector3.Zero;

    private Vector2 spin => (Vector2)_match.spin.spinPosition;

    /// <summary>
    /// X is mirrored, and places beyond the edge are drawn back onto it: (-300, -400) is 500 from
    /// the centre, which gives (-0.6, -0.8) and, mirrored, (0.6, -0.8).
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(100, 0, -1, 0)]
    [InlineData(25, -50, -0.25f, -0.5f)]
    [InlineData(0, 900, 0, 1)]
    [InlineData(-300, -400, 0.6f, -0.8f)]
    public void PlaceOnTheFaceIsTheSpinWithXToTheLeft(float right, float up, float x, float y)
    {
        var input = new Spin.InputHandler(
            this, _match.controlState, _match.inputsCapture, _match.inputsCapture, _match.inputsCapture, _match.spinInput);
        onBeginDrag!(_center + new Vector2(10, 10));
        // The delta is left at zero, so the spin can come only from the position.
        onDrag!(_center + new Vector2(right, up), default);
        Assert.Equal(0, Vector2.Distance(new Vector2(x, y), spin), 1e-5f);

        // closing the screen in the middle of a drag gives the controls back
        Assert.False(_match.inputsCapture.CanCaptureControl());
        input.Deinitialize();
        Assert.True(_match.inputsCapture.CanCaptureControl());
    }

    [Fact]
    public void SpinStaysWhenTheTurnEndsDuringADrag()
    {
        _ = new Spin.InputHandler(
            this, _match.controlState, _match.inputsCapture, _match.inputsCapture, _match.inputsCapture, _match.spinInput);
        onBeginDrag!(_center + new Vector2(0, 50));
        // The press alone has already set 50 / 100 = 0.5; from here on the drag to the centre must
        // change nothing.
        _match.controlState.SetState(State.Disabled);
        onDrag!(_center, default);
        onEndDrag!(_center);
        Assert.Equal(0.5f, spin.Y, 1e-5f);
    }
}
