/*
 * Places the cue and its shadow behind the ball and plays a short recoil when the cue is switched
 * off in the middle of a hit. RefreshPosition stores the aim and redraws through UpdateView.
 * SetActive(false) during a hit only starts the recoil timer, which Tick counts down, moving and
 * fading the cue until Disable hides it. Both transforms must be set before Prepare, and Prepare
 * must run before a fade, since SetAlpha reaches only the sprites collected there.
 */
using System.Numerics;
using Art.Table;
using Common.Core.Helpers;
using Common.Core.Visualizers.Shadows;
using Orvex;

namespace Common.Core.Visualizers.Cue;

/// <summary>
/// A cue over the table: pulled back, swung at the ball, and taken away after its recoil. Its shadow falls away from the
/// lamp.
/// </summary>
public sealed partial class CueVisualization(CueLook look) : KelvoBehavior, ICueVisualization
{
    private const float SideShiftShare = 0.5f;

    private readonly float _minCueOffset = 0.02f;
    private readonly float _maxCueOffset = 0.20f;
    private readonly Vector3 _lightSourceCenter = Lamps.club;
    private readonly float _lightSourceRadius = 4.5f;
    private readonly float _maxShadowOffset = 0.032f;
    private readonly float _hitPositionExtraShadowOffset = 0.006f;
    /// <summary>
    /// Input is the angle between light and aim as a share of 180 degrees. The shadow turns most at
    /// 90 degrees (0.5) and not at all when the light lies along the aim.
    /// </summary>
    private readonly Curve _normShadowAngleChangesByLightSourceAngle = new((0, 0), (0.5f, 1), (1, 0));
    private readonly float _maxShadowAngle = 0.5f;

    // back a little first, then faster and faster to the ball
    private readonly Curve _hitMovementCurve = new(new CurveKey(0, 1), new CurveKey(1, 0, -4, -4));
    private readonly Curve _recoilMovementCurve = new(new CurveKey(0, 0, 0, 3), new CurveKey(1, 1));
    private readonly Curve _recoilAlphaCurve = new((0, 1), (0.3f, 1), (1, 0));
    private readonly float _recoilAnimationTime = 0.25f;
    private readonly float _recoilPercentOfPull = 0.35f;
    private readonly List<(Visual sprite, float alpha)> _initialAlphas = [];

    private Transform _cue = null!;
    private Transform _cueShadow = null!;
    private float _ballRadius;
    private Vector3 _ballPosition;
    private Vector3 _hitDirection;
    private Vector2 _hitPosition;
    private float _angle;
    private bool _isActive;
    private bool _hitting;
    private float _cueOffset;
    private float _viewCueOffset;
    private float _recoilTime;

    public void Prepare()
    {
        // Clearing first lets this run again without listing a sprite twice. The alphas read here
        // become the full strength of later fades, so run it while nothing is faded.
        _initialAlphas.Clear();
        foreach (var sprite in GetComponentsInChildren<Visual>(true))
            _initialAlphas.Add((sprite, sprite.color.a));
        SetVisible(_isActive);
    }

    public void SetActive(bool isActive)
    {
        if (isActive)
        {
            // A recoil cut short leaves the sprites half faded, so alpha is put back before the
            // cue is shown again.
            if (_recoilTime > 0)
                StopRecoil();
            SetVisible(true);
        }
        else if (_isActive)
        {
            // _hitting comes from the last RefreshPosition: only a cue that was swinging recoils,
            // any other vanishes at once. A second SetActive(false) does nothing, so it can't
            // restart the timer.
            if (_hitting && _recoilAnimationTime > 0)
                _recoilTime = _recoilAnimationTime;
            else
                Disable();
        }
        _isActive = isActive;
    }

    public void RefreshPosition(float ballRadius, Vector3 ballPosition, Vector3 hitDirection, Vector2 hitPosition,
        float cuePullValue, float angle, bool hitting, float hittingPercent)
    {
        _hitDirection = hitDirection;
        _hitPosition = hitPosition;
        _angle = angle;
        _ballRadius = ballRadius;
        // Side spin moves the cue across the aim, at right angles to it in the table's plane. A
        // hit at X = 1 on a ball of radius 0.03 shifts it by 0.015.
        _ballPosition = ballPosition
            + new Vector3(-hitDirection.Z, 0, hitDirection.X) * (hitPosition.X * ballRadius * SideShiftShare);
        // A pull of 0 leaves a gap of 0.02, 0.5 gives 0.11 and 1 gives 0.20.
        _cueOffset = _minCueOffset + (_maxCueOffset - _minCueOffset) * cuePullValue;
        // The curve falls from 1 to 0 over the hit, so at 1 the tip is just one ball radius from
        // the stored position.
        _viewCueOffset = hitting ? _cueOffset * _hitMovementCurve.Evaluate(hittingPercent) : _cueOffset;
        _hitting = hitting;
        _recoilTime = 0;
        UpdateView();
    }

    public void Tick(float deltaTime)
    {
        if (_recoilTime <= 0)
            return;
        _recoilTime -= deltaTime;
        // The last step can take the timer below 0, hence the clamp. With 0.05 of 0.25 seconds
        // left, progress is 0.8.
        var progress = Math.Clamp(1 - _recoilTime / _recoilAnimationTime, 0, 1);
        // Moves from the contact point back to 35% of the pull: 0.07 after a full pull of 0.20.
        _viewCueOffset = _recoilPercentOfPull * _cueOffset * _recoilMovementCurve.Evaluate(progress);
        UpdateView();
        SetAlpha(_recoilAlphaCurve.Evaluate(progress));
        if (_recoilTime <= 0)
            Disable();
    }

    private void StopRecoil()
    {
        _recoilTime = 0;
        SetAlpha(1);
    }

    private void Disable()
    {
        _recoilTime = 0;
        _hitting = false;
        SetVisible(false);
        // Alpha is restored only after hiding, so the cue doesn't flash and its next appearance
        // starts at full strength.
        SetAlpha(1);
    }

    private void SetVisible(bool isVisible)
    {
        _cue.sceneObject.SetActive(isVisible);
        _cueShadow.sceneObject.SetActive(isVisible);
    }

    /// <summary>In parts of what each sprite began with.</summary>
    private void SetAlpha(float alpha)
    {
        // Scaling the first alpha keeps translucent sprites in proportion: one that began at 0.4
        // gets 0.2 at half fade.
        foreach (var (sprite, initial) in _initialAlphas)
            sprite.color = sprite.color.WithAlpha(alpha * initial);
    }

    private void UpdateView()
    {
        var way = (_hitDirection with { Y = 0 }).Normalized();
        var tip = _ballPosition - way * (_ballRadius + _viewCueOffset);
        // Cue and shadow each keep their own height; only their place on the table's plane
        // changes.
        _cue.position = tip with { Y = _cue.position.Y };
        _cue.rotation = Rotation.Euler(0, _angle, 0);

        var fromLight = ShadowHelper.GetShadowDirectionOnSurface(_ballPosition, _lightSourceCenter);
        // The shadow's offset grows with this length up to the lamp radius. At 2.25 of 4.5 and a
        // centred hit it is 0.032 * 0.5 = 0.016.
        var share = Math.Clamp(fromLight.Length() / _lightSourceRadius, 0, 1);
        var offset = (_maxShadowOffset + _hitPositionExtraShadowOffset * _hitPosition.Y) * share;
        _cueShadow.position = (tip + fromLight.Normalized() * offset) with { Y = _cueShadow.position.Y };

        // Ranges from -1 to 1. The size picks the amount of turn and the sign its side, so 90
        // degrees gives 0.5, the curve's peak, and a turn of +0.5.
        var lightAngle = SignedAngle(fromLight, _hitDirection) / 180;
        var turn = _normShadowAngleChangesByLightSourceAngle.Evaluate(MathF.Abs(lightAngle)) * _maxShadowAngle;
        _cueShadow.rotation = Rotation.Euler(0, _angle + (lightAngle >= 0 ? turn : -turn), 0);

        foreach (var (sprite, _) in _initialAlphas)
            if (sprite is CueStick stick)
                stick.Refresh();
    }

    /// <summary>In degrees about the up axis, 0 where one has no direction.</summary>
    private static float SignedAngle(Vector3 from, Vector3 to)
    {
        var lengths = from.Length() * to.Length();
        if (lengths < float.Epsilon)
            return 0;
        // Rounding can push the cosine slightly past 1, for which Acos returns NaN; the clamp
        // prevents that.
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) * 180 / MathF.PI;
        // Acos has no sign, so the cross product supplies it: from +Z to +X its Y is positive and
        // the result is 90.
        return Vector3.Cross(from, to).Y < 0 ? -angle : angle;
    }
}
