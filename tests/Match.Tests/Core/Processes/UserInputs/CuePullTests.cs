/*
 * Checks that pulling the cue down and letting go shoots, and that a pull can be taken back. The
 * constructor lays a control and a wider zone on a canvas and joins the input handler and the view
 * to them. Pull, Move and Release change the engine's pointer and then step the engine, so that
 * the touch reaches ForceControl, which passes it on as events. The handler turns them into the
 * pull value of the match, and the view's Tick turns that into a cue position and a force.
 */
using System.Numerics;
using Common.Core.Components.ControlState;
using Common.Core.Processes.UserInputs.Api;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Processes.UserInputs;

public class CuePullTests
{
    private static readonly Vector2 _start = new(100, 700);

    private readonly TestMatch _match = new([Vector2.Zero]);
    private readonly ForceControl _control;
    private readonly CuePull.ViewRefresher _view;
    private readonly List<string> _log = [];

    public CuePullTests()
    {
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        var zone = new SceneObject("zone", canvas).GetOrAdd<RectTransform>();
        new Node(canvas).Add(New(out _control));
        Place(_control.GetOrAdd<RectTransform>(), new Vector2(100, 500), new Vector2(80, 600));
        // The control spans 60 to 140 across and the zone 0 to 200, which leaves a strip on each
        // side where the finger is off the control but has not left the zone.
        Place(zone, new Vector2(100, 500), new Vector2(200, 900));
        _match.engine.Step();

        var input = new CuePull.InputHandler(zone, _control, _control, _match.controlState, _match.selectedCue, _match.cuePull,
            _match.cuePullInput, _match.hitInput, _match.inputsCapture, _match.inputsCapture, _match.inputsCapture, null);
        input.onStartCuePullInput += () => _log.Add("start");
        input.onStopCuePullInput += isShot => _log.Add(isShot ? "shoot" : "cancel");
        _view = new CuePull.ViewRefresher(_match.cuePull, _match.cuePull, _match.controlState, _match.controlState, _control, _control,
            0.2f, _match.configuration.cuesConfig);
    }

    private static void Place(RectTransform rect, Vector2 center, Vector2 size)
    {
        // With both anchors in the zero corner, anchoredPosition is counted from there, in the
        // same units as the pointer positions.
        rect.anchorMin = rect.anchorMax = Vector2.Zero;
        rect.anchoredPosition = center;
        rect.SetSize(size);
    }

    private void Pull(float offset)
    {
        _match.engine.pointer.Press(0, _start);
        // The press gets a step of its own, so the pull begins at _start and the move is measured
        // from there.
        _match.engine.Step();
        Move(_start - new Vector2(0, offset));
    }

    private void Move(Vector2 position)
    {
        _match.engine.pointer.Move(0, position);
        _match.engine.Step();
    }

    private void Release(Vector2 position)
    {
        _match.engine.pointer.Release(0, position);
        _match.engine.Step();
    }

    [Fact]
    public void LettingGoShootsWithTheForceOfThePull()
    {
        Pull(200);
        Assert.Equal(0.5f, _match.cuePull.cuePullValue);
        // out of the control sideways, but within the zone; and further than the cue goes
        Move(new Vector2(190, 150));
        // The finger is 550 below the start, past the maxOffset of 400, so the value stops at 1.
        Assert.Equal(1, _match.cuePull.cuePullValue);
        _view.Tick(0.1f);
        Assert.Equal((80, 0.8f, -400f), (_control.force, _control.normalizedForce, _control.cuePosition.Y));

        Release(new Vector2(190, 150));
        Assert.Equal(["start", "shoot"], _log);
        Assert.Equal(State.Hitting, _match.controlState.state);
        Assert.Equal(9, (float)_match.hit.hitContext!.force, 1e-5f);

        // half-way through the stroke
        _view.Tick(0.1f);
        // The curve falls from 1 to 0 over the 0.2 s given to the view, so after 0.1 s half of the
        // full -400 is left.
        Assert.Equal(-200, _control.cuePosition.Y, 1e-3f);
        _view.Tick(0.1f);
        Assert.Equal(0, _control.cuePosition.Y, 1e-3f);
    }

    [Theory]
    [InlineData("short")]
    [InlineData("leave")]
    [InlineData("pause")]
    [InlineData("turn over")]
    public void PullIsTakenBack(string reason)
    {
        // Eight pixels are 0.02 of the full pull, too little for a shot, yet enough for "start" to
        // be logged.
        Pull(reason == "short" ? 8 : 200);
        switch (reason)
        {
            case "short": Release(_start - new Vector2(0, 8)); break;
            // The zone ends at x = 200, so this takes the pull back while the finger is still
            // down.
            case "leave": Move(new Vector2(300, 500)); break;
            case "pause": _control.Pause(); break;
            case "turn over": _match.controlState.SetState(State.Disabled); break;
        }
        Assert.Equal(["start", "cancel"], _log);
        Assert.Equal(0, _match.cuePull.cuePullValue);

        // coming back doesn't pull on
        Move(_start - new Vector2(0, 300));
        Release(_start - new Vector2(0, 300));
        Assert.Equal(["start", "cancel"], _log);
        Assert.Null(_match.hit.hitContext);
    }

    /// <summary>
    /// Plays both the touch control and its view: pointer calls from the engine go out as events to
    /// the input handler, and what the view sets last is kept for the asserts.
    /// </summary>
    private sealed class ForceControl : KelvoBehavior, IPointerDown, IPointerUp, IPointerExit, IDrag,
        ICuePullInputListener, ICuePullInputView, ICueForceInputView, IApplicationPauseInputListener
    {
        public event Action<PointerEvent>? onPointerDown;
        public event Action<PointerEvent>? onPointerUp;
        public event Action<PointerEvent>? onPointerExit;
        public event Action<Vector2, Vector2>? onDrag;
        public event Action<bool>? onApplicationPause;

        public RectTransform referenceParentTransform => GetOrAdd<RectTransform>();
        public float maxOffset => 400;
        public Vector3 defaultLocalPosition => Vector3.Zero;
        public Curve hitMovementCurve { get; } = Curve.Linear(0, 1, 1, 0);
        public Vector3 cuePosition { get; private set; }
        public int force { get; private set; }
        public float normalizedForce { get; private set; }

        public void OnPointerDown(PointerEvent pointer) => onPointerDown?.Invoke(pointer);

        public void OnPointerUp(PointerEvent pointer) => onPointerUp?.Invoke(pointer);

        public void OnPointerExit(PointerEvent pointer) => onPointerExit?.Invoke(pointer);

        public void OnDrag(PointerEvent pointer) => onDrag?.Invoke(pointer.position, pointer.delta);

        public void Pause() => onApplicationPause?.Invoke(true);

        public void SetCuePosition(Vector3 localPosition) => cuePosition = localPosition;

        public void SetForceValue(int viewForce, float normalizedViewForce) =>
            (force, normalizedForce) = (viewForce, normalizedViewForce);

        protected override Node Build() => Box().With<TouchArea>();
    }
}
