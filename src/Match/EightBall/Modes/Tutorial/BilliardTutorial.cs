/*
 * Leads the player through one practice shot and records the steps for analytics. Teach prepares
 * the screen, shows the welcome dialog and runs PracticeHit, which demonstrates aiming and then
 * repeats TakeShot until the target ball is potted; a congratulation follows and isFinished is
 * set. The procedures poll the screen, the simulator and the dialogs frame by frame, while event
 * handlers switch control and count potted balls. SetCurrentState and AddStep fill a queue that
 * the caller empties with ConsumeStepAnalytics. Each attempt sets the balls, the shot log and the
 * potted count anew.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Analytics;
using Client.Core.Controls;
using Client.Core.IntroTutorial;
using Client.Core.Menus;
using Client.Core.Shots;
using Common.Core.BilliardBall;
using Common.Core.Components.ControlState;
using Common.Core.Configuration;
using Common.Core.Helpers;
using Common.Core.Visualizers.Effects;
using Common.Helpers;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;
using Guid = QuarnMobile.Guid.Guid;
using IModel = Common.Core.IntroTutorial.IModel;

namespace Client.Core.Modes;

/// <summary>The first lesson: aim at a ball, pull the cue and pot it, as often as it takes.</summary>
public sealed class BilliardTutorial : TableMode<BilliardTutorial, TutorialParameters>, IModel
{
    private const string ScreenName = "CoreTutorialScreen";
    private const string WelcomeDialogName = "CoreTutorialWelcomeDialog";
    private const string CongratsDialogName = "CoreTutorialCongratsDialog";
    private const string PracticeHitName = "practice_hit";
    private const string CueBallId = "0";
    private const float FailedHitDelay = 1.5f;

    /// <summary>Around the cue ball: how far from it the arrows are that show how to turn the cue.</summary>
    internal const float ArrowsRadius = 0.3f;

    // a straight shot into the corner, near enough that a beginner can't miss once the cue points into the range
    internal static readonly Vector2 cueBallPlace = new(0.6f, -0.035f);

    private readonly BallPosition[] _practiceHitBallsPositions =
        [new() { ballId = CueBallId, position = cueBallPlace }, new() { ballId = "1", position = new(1.165f, 0.53f) }];
    private readonly string _practiceHitTargetBallId = "1";
    /// <summary>
    /// This is 1.2 either side of 135. The two balls above lie 0.565 apart on both axes, so their
    /// line is a diagonal; moving either ball off that line means changing this range too.
    /// </summary>
    private readonly RangeRaw<float> _practiceHitTapAimAngleRange = new() { min = 133.8f, max = 136.2f };
    private readonly string _dragOnTableAimDemonstrationText = "TutorialTurnCue";
    private readonly string _dragOnTableAimTitleText = "TutorialAim";
    private readonly string _forceControlTitleText = "TutorialPullCue";
    private readonly string _hitFailedText = "TutorialTryAgain";
    /// <summary>
    /// Too little to spoil the aim: the balls lie about 0.8 apart, so two opposite shifts of 0.0005
    /// turn their line by 0.001 / 0.8 radians, about 0.07 degrees, against the 1.2 allowed.
    /// </summary>
    private readonly float _randomPosition = 0.0005f;
    private readonly float _welcomeDialogShowDelay = 0.5f;

    private readonly Dictionary<string, BilliardBall> _balls = [];
    private readonly Queue<IAnalyticEvent> _history = [];
    private readonly string _tutorialId = Guid.Generate();
    private ShotLog _shot = null!;
    private BilliardEffectsApplier _effects = null!;
    private CoreTutorialUi _ui = null!;
    private PracticeHitTutorialStates _state;
    private PracticeHitTutorialStates _stateBeforePause;
    private float _stateStartTime;
    private string _stepId = "";
    private int _pottedBallsCount;
    /// <summary>
    /// Set by the screen's hit action, which doesn't shoot by itself; TakeShot decides what a
    /// release is worth and clears it.
    /// </summary>
    private bool _hitCompleted;
    private bool _isPractising;

    public bool isFinished { get; private set; }
    public Common.Core.Tutorial.Context.Cue cue => parameters.context.cue;
    public float ballRadius => BilliardHelpers.BallRadius;
    public Range<float> practiceHitTapAimAngleRange => new(_practiceHitTapAimAngleRange);
    public bool hasAnalyticEvents => _history.Count > 0;

    private BilliardBall cueBall => _balls[CueBallId];
    private BilliardBall targetBall => _balls[_practiceHitTargetBallId];

    private bool isAimed => practiceHitTapAimAngleRange.InTheRange(CueAngles.Repeat((float)billiard.cueAngleModel.angle));

    /// <summary>
    /// Takes the oldest event out and throws on an empty queue, so hasAnalyticEvents has to be
    /// asked first.
    /// </summary>
    public IAnalyticEvent ConsumeStepAnalytics() => _history.Dequeue();

    /// <summary>A pause counts as a state of its own; afterwards the step goes on.</summary>
    public void SetApplicationPaused(bool paused)
    {
        // A pause outside the practice, or a repeated one, is ignored. The procedures aren't
        // stopped here; only the reported state changes. A pause during DragOnTableAim gives an
        // event for the aiming so far, then one for the pause, and the aiming after it is timed
        // anew.
        if (!_isPractising || paused == _state is PracticeHitTutorialStates.Pause)
            return;
        if (paused)
            _stateBeforePause = _state;
        SetCurrentState(paused ? PracticeHitTutorialStates.Pause : _stateBeforePause);
    }

    /// <summary>
    /// Finish has no type and would throw. The lesson doesn't get that far, because _isPractising
    /// is cleared right after Finish is entered and SetCurrentState isn't called again.
    /// </summary>
    public static TutorialStepActionAnalytics.Type ConvertToAnalyticsType(PracticeHitTutorialStates state) => state switch
    {
        PracticeHitTutorialStates.OpenDeck => TutorialStepActionAnalytics.Type.OpenDeck,
        PracticeHitTutorialStates.SelectCue => TutorialStepActionAnalytics.Type.SelectCue,
        PracticeHitTutorialStates.StartAttempt => TutorialStepActionAnalytics.Type.Start,
        PracticeHitTutorialStates.DragOnTableAim => TutorialStepActionAnalytics.Type.DragOnTableAim,
        PracticeHitTutorialStates.ForceControlAnimation => TutorialStepActionAnalytics.Type.ForceControlAnimation,
        PracticeHitTutorialStates.Simulation => TutorialStepActionAnalytics.Type.Simulation,
        PracticeHitTutorialStates.Pause => TutorialStepActionAnalytics.Type.Pause,
        _ => throw new ArgumentException("Invalid state") { Data = { ["State"] = state } },
    };

    protected override void OnStarted() => StartProcedure(Teach());

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _effects.Finish();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _effects = new BilliardEffectsApplier(this, billiard.tableEffects);
    }

    private IEnumerator Teach()
    {
        EnableControls(cue);
        var menus = CoreMenuMangerStaticContainer.instance!;
        menus.ShowScreen(ScreenName);
        _ui = menus.GetScreenComponent<CoreTutorialUi>(ScreenName);
        _ui.ActivateFingerPointerRotateAnimation(false);
        _ui.HideControlAngle();
        _ui.HideControlForce();
        _ui.ChangeControlTableAvailableActions([]);
        _ui.OverrideHitAction(() => _hitCompleted = true);
        billiard.playAssistController.SetPlayAssistEnabled(false);
        billiard.table.tutorialStaticArrows.SetActive(false);
        billiard.table.tutorialStaticArrows.transform.position = cueBallPlace.ToOrvexPos();
        yield return null;
        while (menus.IsInTransition())
            yield return null;
        yield return new WaitSeconds(_welcomeDialogShowDelay);
        yield return ShowDialog(WelcomeDialogName, "welcome_window");

        billiard.simulator.onSimulationChanged += OnSimulationChanged;
        // Reads the field at each call, so results go to the log of the current attempt, although
        // ApplyBallsPositions replaces it.
        billiard.simulator.onSimulationResult += result => _shot.Add(result);
        billiard.fallingBallEvents.onBallDropped += OnBallDropped;
        yield return PracticeHit();
        // From here on a table coming to rest no longer gives control back. The drop handler
        // stays, because the wait below needs its count.
        billiard.simulator.onSimulationChanged -= OnSimulationChanged;
        // the pocket lights up only when the ball has fallen
        while (_pottedBallsCount == 0 || _effects.IsPlaying())
            yield return null;

        yield return ShowDialog(CongratsDialogName, "congratulations_window");
        billiard.controlStateController.SetState(State.Disabled);
        isFinished = true;
    }

    private IEnumerator ShowDialog(string dialogName, string analyticsName)
    {
        var menus = CoreMenuMangerStaticContainer.instance!;
        menus.ShowDialog(dialogName);
        // The dialog may not be active yet; without this wait the next loop would take it for
        // closed. The step is timed from the moment it is active.
        while (!menus.IsDialogActive(dialogName))
            yield return null;
        var startTime = frame.time;
        while (menus.IsDialogActive(dialogName))
            yield return null;
        AddStep(analyticsName, Guid.Generate(), true, startTime);
    }

    private IEnumerator PracticeHit()
    {
        // Set directly, because SetCurrentState would first report the state being left, and the
        // practice has none yet.
        _state = PracticeHitTutorialStates.StartAttempt;
        _stateStartTime = frame.time;
        // the demonstration belongs to the first attempt
        var startTime = frame.time;
        _stepId = Guid.Generate();
        ApplyBallsPositions();
        yield return DemonstrateAiming();
        // Up to here pauses aren't recorded. The time of the demonstration goes to StartAttempt,
        // which ends with the first TakeShot.
        _isPractising = true;
        for (var isPotted = false; !isPotted;)
        {
            _ui.ChangeControlTableAvailableActions([ControlTableUi.ActionType.Drag]);
            yield return TakeShot();

            SetCurrentState(PracticeHitTutorialStates.Simulation);
            billiard.playAssistController.SetPlayAssistEnabled(false);
            _ui.SetControlForceEnabled(false);
            _ui.ChangeControlTableAvailableActions([]);
            _ui.HideTextPanel();
            yield return _ui.HideControlForceProcess();
            // While the cue is still striking, the simulation may not have begun, and the next
            // loop would take the shot for a miss.
            while (billiard.controlStateModel.state == State.Hitting)
                yield return null;
            // Ends as soon as the target ball is in, even if the cue ball still rolls.
            while (billiard.simulator.isSimulating && !targetBall.pocketed)
                yield return null;

            isPotted = targetBall.pocketed;
            if (!isPotted)
            {
                ApplyBallsPositions();
                yield return _ui.ShowTextProcess(_hitFailedText);
                yield return new WaitSeconds(FailedHitDelay);
            }
            SetCurrentState(isPotted ? PracticeHitTutorialStates.Finish : PracticeHitTutorialStates.StartAttempt);
            // This and the state change above must both come before the new _stepId is drawn, or
            // the attempt's last events would carry the next one's id.
            AddStep(PracticeHitName, _stepId, isPotted, startTime);
            (startTime, _stepId) = (frame.time, Guid.Generate());
        }
        _isPractising = false;
        billiard.controlStateController.SetState(State.Disabled);
    }

    /// <summary>The cue follows a hand until the player touches the screen.</summary>
    private IEnumerator DemonstrateAiming()
    {
        billiard.table.tutorialStaticArrows.SetActive(true);
        PointAtFinger();
        yield return _ui.ShowTextProcess(_dragOnTableAimDemonstrationText);
        _ui.ActivateFingerPointerRotateAnimation(true);
        while (engine.pointer.pressed.Count == 0)
        {
            PointAtFinger();
            yield return null;
        }
        _ui.ActivateFingerPointerRotateAnimation(false);
        billiard.table.tutorialStaticArrows.SetActive(false);
    }

    /// <summary>Ends when the cue is released at the ball.</summary>
    private IEnumerator TakeShot()
    {
        while (true)
        {
            // Each pass starts with aiming. Leaving the range during the pull ends the inner loop
            // and leads back here, where the pull is reset so that a half-drawn cue isn't carried
            // over.
            SetCurrentState(PracticeHitTutorialStates.DragOnTableAim);
            billiard.playAssistController.SetPlayAssistEnabled(true);
            _ui.SetControlForceEnabled(false);
            ResetPull();
            yield return this.StartCoroutinesAndWaitForAll(_ui.HideControlForceProcess(), _ui.ShowTextProcess(_dragOnTableAimTitleText));
            while (!isAimed)
                yield return null;

            SetCurrentState(PracticeHitTutorialStates.ForceControlAnimation);
            // A release left over from aiming must not count as a shot.
            _hitCompleted = false;
            _ui.SetControlForceEnabled(true);
            _ui.SetControlForceTapAnimationActivity(true);
            yield return this.StartCoroutinesAndWaitForAll(_ui.ShowControlForceProcess(), _ui.ShowTextProcess(_forceControlTitleText));
            while (isAimed)
            {
                var pull = billiard.cuePullModel;
                _ui.SetControlForceTapAnimationActivity(pull.rawForce == quelnum.Zero);
                // A release counts only with a valid pull and some force. Letting go at zero force
                // sets _hitCompleted but fails this test; the pull is reset, the flag cleared, and
                // the player can try again on the next frame without aiming anew.
                if (_hitCompleted && pull.isValidPullValue && pull.force > quelnum.Zero)
                {
                    billiard.inputHitController.Hit();
                    yield break;
                }
                if (_hitCompleted)
                    ResetPull();
                _hitCompleted = false;
                yield return null;
            }
        }
    }

    private void ResetPull() => billiard.inputCuePullController.Set(0, quelnum.Zero);

    private void PointAtFinger()
    {
        // Both points are in screen coordinates, since the hand is drawn on the screen and not on
        // the table.
        var way = _ui.fingerPointerPosition - billiard.billiardCamera.GetScreenPosition(cueBall.viewTransform.position);
        billiard.inputCueAngleController.SetCueAngle((quelnum)CueAngles.FromDirection(way), true);
    }

    private void ApplyBallsPositions()
    {
        foreach (var ball in _practiceHitBallsPositions)
        {
            var position = ball.position + engine.random.insideUnitCircle * _randomPosition;
            // The first attempt adds the balls; later ones move the same balls back.
            if (_balls.TryGetValue(ball.ballId, out var placed))
                billiard.MoveBall(placed, position);
            else
                _balls.Add(ball.ballId, billiard.AddBall(ball.ballId, position, ballRadius, Quaternion.Identity));
        }
        billiard.cueBallController.Set(cueBall);
        // A fresh log and count keep the shots and pots of a failed attempt from being credited to
        // the next.
        _shot = new ShotLog(cueBall.physBallId);
        _pottedBallsCount = 0;
        // Called by hand, so that the player gets control without waiting for a simulation to
        // change.
        OnSimulationChanged();
    }

    private void OnSimulationChanged() =>
        billiard.controlStateController.SetState(billiard.simulator.isSimulating ? State.Disabled : State.Controlling);

    private void OnBallDropped(int pocketId, BilliardBall ball)
    {
        // The cue ball going in isn't a pot, and PracticeHit looks at the target ball alone.
        if (ball == cueBall)
            return;
        // Counted before the effects, since ApplyPotEffect takes the number with this ball
        // included.
        _pottedBallsCount++;
        var pocketWalls = billiard.pocketAdjacentWallsConfigModel.pocketAdjacentWalls[pocketId];
        foreach (var trickShot in TrickShots.Find(_shot, cueBall.physBallId, ball.physBallId, pocketWalls))
            _effects.ApplyPocketEffect($"{trickShot}Effect", pocketId);
        _effects.ApplyPotEffect(_pottedBallsCount, pocketId);
        _effects.ApplyEffect(EffectKeys.RightPocket, billiard.table.pockets.GetPocketEffectPosition(pocketId));
    }

    private void SetCurrentState(PracticeHitTutorialStates state)
    {
        // Describes the state that ends, with the time spent in it; the new one is reported when
        // it is left in turn. Going from DragOnTableAim, entered at 2.0 seconds, to
        // ForceControlAnimation at 5.5 queues DragOnTableAim with 3.5.
        _history.Enqueue(new TutorialStepActionAnalytics
        {
            name = PracticeHitName,
            tutorialId = _tutorialId,
            stepId = _stepId,
            type = ConvertToAnalyticsType(_state),
            durationSeconds = frame.time - _stateStartTime,
        });
        _state = state;
        _stateStartTime = frame.time;
    }

    private void AddStep(string name, string stepId, bool succeed, float startTime) => _history.Enqueue(new TutorialStepAnalytics
    {
        name = name,
        succeed = succeed,
        durationSeconds = frame.time - startTime,
        tutorialId = _tutorialId,
        stepId = stepId,
    });

    public enum PracticeHitTutorialStates
    {
        OpenDeck = 0,
        SelectCue = 1,
        StartAttempt = 2,
        DragOnTableAim = 3,
        ForceControlAnimation = 4,
        Simulation = 5,
        Finish = 6,
        Pause = 7,
    }
}
