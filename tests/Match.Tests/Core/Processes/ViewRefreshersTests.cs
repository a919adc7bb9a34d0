/*
 * Checks the classes that carry the state of a match to the screen: the cue, the pocket
 * highlights, the row of target balls, the effects at pockets and the drag markers. Each test
 * changes components, lets the refresher run through Tick or, for effects, through
 * ProcessorDriver.Update, and then compares what reached the view. Most views are small fakes
 * nested at the end of the class: they keep the last value where only the state matters, and a
 * list where the order and number of calls matter.
 */
using System.Collections;
using System.Numerics;
using Common.Core.Common.Api;
using Common.Core.Components.ControlState;
using Common.Core.Configuration.Table;
using Common.Core.Processes.BallDropEffects;
using Common.Core.Processes.TargetBalls;
using Common.Core.Processes.UserInputs;
using Common.Core.Processes.UserInputs.Api;
using Common.Core.Visualizers.Cue;
using Common.Core.Visualizers.Effects;
using Common.Core.Visualizers.Table;
using Common.DataTypes;
using Common.Pool.Core.Processes.Cue;
using Orvex;
using QuarnMobile.Processes;
using QuarnMobile.Ui.AnimationController;
using Quelnum;
using ControllingParticipant = Common.Core.Components.ControllingParticipant;

namespace Common.Core.Processes;

using BilliardBall = BilliardBall.BilliardBall;

public class ViewRefreshersTests
{
    private readonly TestMatch _match = new([Vector2.Zero, new(0.5f, 0), new(0.6f, 0)]);

    [Fact]
    public void CueStaysBehindTheBallThroughTheStroke()
    {
        var cue = new TestCue();
        var refresher = new CueRefresher(cue, _match.cueAngle, _match.controlState, _match.cueBall, _match.spin, _match.cuePull,
            _match.draggingBall, _match.hit);
        _match.Aim(180, 0.5f);
        Assert.True(Refresh() is { isActive: true, isHitting: false });
        _match.hitInput.Hit();
        // Two ticks of 0.075 s make up the whole stroke: after the first it is half done, after
        // the second it is over and the cue is hidden.
        _match.hitting.Tick(0.075f, 0);
        var (isActive, isHitting, part) = Refresh();
        Assert.True(isActive && isHitting);
        Assert.Equal(0.5f, part, 1e-5f);
        _match.hitting.Tick(0.075f, 0);
        Assert.False(Refresh().isActive);

        // The shot has to be finished first, so that it is the drag that hides the cue and not the
        // shot.
        _match.FinishShot();
        _match.dragInput.StartDrag(0);
        Assert.False(Refresh().isActive);

        (bool isActive, bool isHitting, float part) Refresh()
        {
            refresher.Tick();
            return (cue.isActive, cue.isHitting, cue.hittingPercent);
        }
    }

    [Fact]
    public void CalledPocketHasTheColourOfTheCaller()
    {
        var turn = new Turn { isPlayerTurn = false };
        var called = new Components.CalledPocket.Component(null);
        var colors = _match.configuration.core.pocketsHighlight;
        // The state is set before the highlighting is created and checked before any Tick, so the
        // constructor itself has to bring the pockets up to date.
        _match.controlState.SetState(State.CallingPocket);
        var highlighting = new PocketsHighlighting.PocketsHighlighting(
            turn, called, _match.controlState, _match.controlState, _match.table.pocketBindings, colors);
        Assert.All(_match.table.pocketBindings, pocket => Assert.Equal(PocketHighlightState.Calling, pocket.state));

        called.Set(2);
        _match.controlState.SetState(State.Controlling);
        highlighting.Tick();
        Assert.Equal([0, 0, 2, 0, 0, 0], _match.table.pocketBindings.Select(pocket => (int)pocket.state));
        // The turn was created with isPlayerTurn false, so the pocket takes the opponent's colour.
        Assert.Equal(colors.opponentColor, _match.table.pocketBindings[2].color);

        // Pocket 2 is still called at this point; the state alone switches the highlight off.
        _match.controlState.SetState(State.Disabled);
        highlighting.Tick();
        Assert.All(_match.table.pocketBindings, pocket => Assert.Equal(PocketHighlightState.Disabled, pocket.state));
    }

    [Fact]
    public void PottedBallFadesBeforeTheRowClosesUpAndOneThatComesBackReturns()
    {
        var row = new TargetBallsRow(3);
        var target = new Components.PlayerBallsTarget.Component(PlayerBallsTargets.None);
        var refresher = new TargetBallsRefresher(target, _match.balls, _match.simulatorState, _match.configuration.balls, row);
        // Without a target the first Tick still sends the row once, with no icons.
        refresher.Tick();
        Assert.Equal([0], row.counts);
        target.Set(PlayerBallsTargets.Solids);
        refresher.Tick();
        // The two are balls 1 and 2; the cue ball is not counted.
        Assert.Equal([0, 2], row.counts);

        // While the simulation runs, a potted ball must leave the row alone: no hide clip starts.
        _match.simulatorState.SetState(true);
        _match.balls.balls[1].pocketed = true;
        refresher.Tick();
        Assert.DoesNotContain(row.GetIndicatorHideAnimationControllers(), animation => animation.isPlaying);
        _match.simulatorState.SetState(false);
        refresher.Tick();
        // The balls are at rest now, but the row keeps its two icons until the hide clip of 0.5 s
        // has played, which the steps below allow for.
        Assert.Equal([0, 2], row.counts);
        for (var i = 0; i < 60; i++)
            _match.engine.Step();
        // Two ticks add a single count, so the row is not sent again when nothing has changed.
        refresher.Tick();
        refresher.Tick();
        Assert.Equal([0, 2, 1], row.counts);

        _match.balls.balls[1].pocketed = false;
        // A returning ball has no clip to wait for: one tick brings the second icon back.
        refresher.Tick();
        Assert.Equal([0, 2, 1, 2], row.counts);
    }

    [Fact]
    public void EffectsAtOnePocketWaitForEachOther()
    {
        var effects = new Effects();
        var driver = new ProcessorDriver();
        var applier = new UiEffectsApplier(effects, _match.table, new TestDrags(), new ParallelProcessor(driver, null), effects);
        // ApplyPotEffect takes the number of balls and then the pocket: 2 balls give
        // DoublePotEffect and 7 give MultyPotEffect. Pocket 1 thus has two effects in line and
        // pocket 4 has one.
        applier.ApplyEffect("KissShotEffect", 1);
        applier.ApplyPotEffect(2, 1);
        applier.ApplyPotEffect(7, 4);
        driver.Update();
        Assert.Equal(["KissShotEffect", "MultyPotEffect"], effects.fired);
        driver.Update();
        Assert.Equal(2, effects.fired.Count);
        // At time 1 the KissShotEffect of length 1 is over and frees pocket 1. The MultyPotEffect
        // still has 4 to go, but at pocket 4 it holds up nothing here.
        effects.time = 1;
        driver.Update();
        driver.Update();
        Assert.Equal(["KissShotEffect", "MultyPotEffect", "DoublePotEffect"], effects.fired);

        applier.ApplyEffect("KissShotEffect", 0);
        // The effect just applied has not been fired yet and must be dropped. The three fired
        // before also leave the list, which only Clear empties, so Deinitialize has to clear the
        // effects too.
        applier.Deinitialize();
        driver.Update();
        Assert.Empty(effects.fired);
    }

    [Fact]
    public void MarkersOfDraggableBallsFollowTheTurn()
    {
        var markers = new DragMarkers();
        var request = new Components.BallDragHighlightingToShow.Component(false);
        var refresher = new UserInputs.BallDrag.ViewRefresher(request, request, request, _match.draggingBall, _match.draggingBall,
            _match.controlState, _match.controlState, _match.cuePull, _match.cuePull, _match.balls, new Turn { isPlayerTurn = true },
            markers, markers);

        Change(() => _match.controlState.SetState(State.Disabled), "no zone", "no markers");
        Change(() => _match.controlState.SetState(State.Controlling), "markers", "intro", "hide zone");
        // Going from 0 to 0.5 starts a pull and hides the markers; 0.5 to 0.6 is the same pull, so
        // no call is expected; back at 0 the markers are reset.
        Change(() => _match.Aim(0, 0.5f), "markers", "hide markers", "hide zone");
        Change(() => _match.Aim(0, 0.6f));
        Change(() => _match.Aim(0, 0), "markers", "reset", "hide zone");
        Change(() => _match.dragInput.StartDrag(0), "markers", "hide zone", "drag 0");
        Change(() => _match.dragInput.EndDrag(QVector2.zero), "markers", "reset", "hide zone");
        // The same drag hid the zone before; with Kitchen as the ball's limit it has to show it.
        _match.balls.balls[0].drag = BallDrags.Kitchen;
        Change(() => _match.dragInput.StartDrag(0), "markers", "show zone", "drag 0");

        void Change(Action change, params string[] calls)
        {
            // Clearing first keeps the steps apart. Calls made by the change itself and calls made
            // by the Tick both count, and the whole list is compared in order, so passing no calls
            // demands that none are logged.
            markers.calls.Clear();
            change();
            refresher.Tick();
            Assert.Equal(calls, markers.calls);
        }
    }

    private sealed class Turn : ControllingParticipant.IIsPlayerTurn
    {
        public bool isPlayerTurn { get; init; }
    }

    private sealed class TestCue : ICue, ICueVisualization
    {
        public bool isActive { get; private set; }
        public bool isHitting { get; private set; }
        public float hittingPercent { get; private set; }
        public ICueVisualization cueVisualization => this;

        public void Prepare(SceneObject cuePrefab) { }

        public void SetActive(bool isActive) => this.isActive = isActive;

        /// <summary>
        /// Keeps just the two values the test reads. Despite its name, hittingPercent is a
        /// fraction: half of the stroke is 0.5.
        /// </summary>
        public void RefreshPosition(float ballRadius, Vector3 ballPosition, Vector3 hitDirection, Vector2 hitPosition,
            float cuePullValue, float angle, bool hitting, float hittingPercent) => (isHitting, this.hittingPercent) = (hitting, hittingPercent);
    }

    private sealed class TargetBallsRow(int size) : IParticipantTargetBallsWidget
    {
        private readonly SimpleAnimationController[] _animations = [.. Enumerable.Range(0, size).Select(_ => CreateAnimation())];

        public readonly List<int> counts = [];

        public IReadOnlyList<SimpleAnimationController> GetIndicatorHideAnimationControllers() => _animations;

        /// <summary>
        /// Adds an entry for each call, so the length of the list shows how often the row was sent.
        /// </summary>
        public void UpdateBallsIndicator(IReadOnlyList<Sprite> ballIcons) => counts.Add(ballIcons.Count);

        private static SimpleAnimationController CreateAnimation()
        {
            var indicator = new SceneObject("indicator");
            indicator.AddComponent<ClipPlayer>().Add("hide", 0.5f);
            return indicator.AddComponent<SimpleAnimationController>();
        }
    }

    private sealed class Effects : IBilliardEffects, IExternalTimer
    {
        public readonly List<string> fired = [];
        public float time;

        public IReadOnlyDictionary<string, float> effectLengthMap { get; } =
            new Dictionary<string, float> { ["KissShotEffect"] = 1, ["DoublePotEffect"] = 1, ["MultyPotEffect"] = 5 };

        public DateTime utcNow => default;

        public void FireEffect(string effectKey, Vector3 position) => fired.Add(effectKey);

        public void Clear() => fired.Clear();

        public bool IsPlaying() => false;

        public IEnumerator Delay(float delaySeconds)
        {
            // The end is fixed when the enumerator is first advanced, and time is read again on
            // each resume. With a delay of 1 begun at 0, the wait is over once time is exactly 1.
            for (var end = time + delaySeconds; time < end;)
                yield return null;
        }
    }

    private sealed class DragMarkers : IBallDragHighlighter, IDragZoneHighlighter
    {
        public readonly List<string> calls = [];

        public void DisableMarkers() => calls.Add("no markers");

        public void EnableMarkers(IReadOnlyList<BilliardBall> balls, bool isPlayerTurn) => calls.Add("markers");

        /// <summary>
        /// Not logged, so an empty list of calls says nothing about this method.
        /// </summary>
        public void RefreshMarkers() { }

        public void HideMarkers() => calls.Add("hide markers");

        public void TryActivateMarkers(BilliardBall draggingBall, bool isPlayerTurn) => calls.Add($"drag {draggingBall.physBallId}");

        public void ResetMarkers(bool isPlayerTurn) => calls.Add("reset");

        public void SetMarkersIntroState() => calls.Add("intro");

        public void RefreshDragZone() { }

        public void DisableDragZone() => calls.Add("no zone");

        public void HideDragZone() => calls.Add("hide zone");

        public void ResetDragArea(DragArea dragArea) => calls.Add("show zone");
    }
}
