/*
 * Keeps pocketed balls in a queue and moves them along a spline. AddBall appends a ball; Tick lets
 * it wait, start and roll until it rests against the one before it; TryRemoveBall lets the later
 * ones roll up. Prepare must come before Tick, since it supplies the sounds and the camera.
 * Whether the gutter is seen, isActive, also decides whether the queued balls' scene objects are
 * active.
 */
using System.Numerics;
using Common.Core.Camera;
using Common.Core.Helpers;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;

namespace Common.Core.Visualizers.Table;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>
/// Pocketed balls roll into it one after another and lie there. It is seen only where the window leaves room beside the
/// table; the balls queue all the same.
/// </summary>
public sealed class Gutter : KelvoBehavior, IGutter
{
    /// <summary>What a ball leaves free behind it before the next one starts, in addition to its own size.</summary>
    private const float Gap = 0.01f;

    /// <summary>
    /// In the order of falling; the index decides where a ball comes to rest.
    /// </summary>
    private readonly List<GutterBall> _gutterBalls = [];
    private readonly GutterConfig _gutterConfig = new() { startDelay = 0.1f, ballSpeed = 1.2f };
    private readonly float _neededGutterWidth = 0.25f;
    private readonly bool _isHidden;

    private SceneObject _viewGo = null!;
    private SoundsConfig _soundsConfig = null!;
    private ISoundManager _soundManager = null!;
    private BilliardCamera? _camera;
    private bool _isHiddenExternal;
    private ISound? _rollingSound;

    /// <summary>The room beside the table has become enough, or too little.</summary>
    public event Action? onActivityChanged;

    public GutterSpline spline { get; init; }

    /// <summary>This table has none.</summary>
    public bool isHidden { init => _isHidden = value; }

    public bool isActive { get; private set; }

    public void Prepare(SoundsConfig soundsConfig, ISoundManager soundManager, BilliardCamera? camera, bool isHiddenExternal)
    {
        _gutterBalls.Clear();
        _soundsConfig = soundsConfig;
        _soundManager = soundManager;
        _camera = camera;
        _isHiddenExternal = isHiddenExternal;
        // Set without raising onActivityChanged, which only Tick raises.
        isActive = !_isHidden && !isHiddenExternal && CanShowGutter();
        RefreshActivity();
    }

    public void Deinitialize() => StopRollingSound();

    public void Tick(float deltaTime)
    {
        // In a gutter hidden for good no ball starts; when only the room is lacking, the queue
        // moves on unseen.
        if (_isHidden || _isHiddenExternal)
            return;
        if (isActive != CanShowGutter())
        {
            isActive = !isActive;
            RefreshActivity();
            onActivityChanged?.Invoke();
        }
        // Goes from the first ball to the last, so each one is measured against a predecessor that
        // has already moved in this tick.
        for (var i = 0; i < _gutterBalls.Count; i++)
        {
            var ball = _gutterBalls[i];
            if (ball.state == GutterBallState.StartDelay)
            {
                ball.time += deltaTime;
                if (ball.time >= _gutterConfig.startDelay)
                    TryStart(ball, i);
            }
            // Not an else: a ball that has just started makes its first move in the same tick.
            if (ball.state == GutterBallState.Moving)
                Move(ball, deltaTime);
        }
        RefreshRollingSound();
    }

    public void AddBall(BilliardBall ball)
    {
        _gutterBalls.Add(new GutterBall(ball));
        ball.viewTransform.sceneObject.SetActive(isActive);
    }

    public bool TryRemoveBall(BilliardBall ball)
    {
        var index = _gutterBalls.FindIndex(queued => queued.ball == ball);
        if (index < 0)
            return false;
        _gutterBalls.RemoveAt(index);
        // The gutter may have hidden the ball, which must be visible again once it leaves.
        ball.viewTransform.sceneObject.SetActive(true);
        // those behind it roll up
        for (var i = index; i < _gutterBalls.Count; i++)
        {
            // A waiting ball has no target yet; TryStart works it out from the index it has by
            // then.
            if (_gutterBalls[i].state == GutterBallState.StartDelay)
                continue;
            // Balls at rest are set moving again, as their target now lies one ball further on.
            // Their speed is still the one from their start.
            _gutterBalls[i].state = GutterBallState.Moving;
            _gutterBalls[i].splineNormalizedTarget = GetRestingPlace(i, ball.radius);
        }
        return true;
    }

    public void RemoveAll()
    {
        foreach (var queued in _gutterBalls)
            queued.ball.viewTransform.sceneObject.SetActive(true);
        _gutterBalls.Clear();
        StopRollingSound();
    }

    protected override Node Build() => Nodes.Box(new Node("View").As(out _viewGo));

    /// <summary>
    /// Without a camera the comparison with null is false, and the gutter stays hidden.
    /// </summary>
    private bool CanShowGutter() => _camera?.oneSideFreeWidth >= _neededGutterWidth;

    private void RefreshActivity()
    {
        _viewGo.SetActive(isActive);
        foreach (var queued in _gutterBalls)
            queued.ball.viewTransform.sceneObject.SetActive(isActive);
    }

    private void TryStart(GutterBall ball, int index)
    {
        var length = spline.length;
        // The ball before must have cleared the entry. With a radius of 0.03 and a length of 1.2
        // it must have reached 0.06 / 1.2 + 0.01 = 0.06. Gap is added after the division, so it is
        // a part of the length. A predecessor still waiting is at 0 and holds this ball back too.
        if (index > 0 && _gutterBalls[index - 1].splineNormalizedPos < 2 * ball.ball.radius / length + Gap)
            return;
        ball.state = GutterBallState.Moving;
        ball.splineNormalizedPos = 0;
        // Units a second become parts of the way a second: 1.2 on a length of 1.2 takes one
        // second.
        ball.splineNormalizedSpeed = _gutterConfig.ballSpeed / length;
        ball.splineNormalizedTarget = GetRestingPlace(index, ball.ball.radius);
    }

    /// <summary>
    /// The first ball rests at the end, each later one a diameter before it: with a radius of 0.03
    /// and a length of 1.2 at 1, 0.95, 0.9.
    /// </summary>
    private float GetRestingPlace(int index, float radius) => 1 - 2 * radius * index / spline.length;

    private void Move(GutterBall ball, float deltaTime)
    {
        ball.splineNormalizedPos += ball.splineNormalizedSpeed * deltaTime;
        if (ball.splineNormalizedPos >= ball.splineNormalizedTarget)
        {
            ball.state = GutterBallState.Stopped;
            // A long frame can carry the ball past its target, so it is set back onto it.
            ball.splineNormalizedPos = ball.splineNormalizedTarget;
            if (isActive)
                _soundManager.PlaySound(_soundsConfig.hitBallSoundName, 0)
                    .SetVolume(_soundsConfig.GetHitBallSoundVolume(_gutterConfig.ballSpeed))
                    .SetPitch(_soundsConfig.GetHitBallSoundPitch(_gutterConfig.ballSpeed));
        }
        var view = ball.ball.viewTransform;
        var place = transform.TransformPoint(spline.Evaluate(ball.splineNormalizedPos));
        // Distance over radius is the angle of rolling in radians: 0.015 along z at a radius of
        // 0.03 turns the ball by 0.5 about x. It needs the old position, which is therefore
        // overwritten last.
        var way = (place - view.position) / ball.ball.radius;
        view.rotation = view.rotation.AngularRotation(new Vector3(way.Z, way.Y, -way.X));
        view.position = place;
    }

    private void RefreshRollingSound()
    {
        var rolls = false;
        // Balls still waiting to start count as rolling too, so the sound doesn't break off
        // between two of them.
        foreach (var ball in _gutterBalls)
            rolls |= ball.state != GutterBallState.Stopped;
        if (!rolls)
            StopRollingSound();
        else if (isActive && _rollingSound == null)
            _rollingSound = _soundManager.PlaySound(_soundsConfig.ballGutterRollingSoundName, 0).SetLooped(true);
    }

    private void StopRollingSound()
    {
        _rollingSound?.Stop();
        // Forgetting the sound lets RefreshRollingSound start a new one, and makes a second stop
        // harmless.
        _rollingSound = null;
    }
}
