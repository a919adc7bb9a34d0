/*
 * Keeps one ball's picture, size and effects up to date. Setters mostly store values or switch
 * objects; late update then scales the ball, has BallPicture repaint if something changed, and
 * straightens the effects. Enabling the object clears ice, light and particles, so these have to
 * be set after it is enabled.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.BilliardBall;

using Visualizers;

/// <summary>One ball as it is seen.</summary>
public sealed partial class BallView : KelvoBehavior, IBallView
{
    private BallPicture _picture = null!;
    private SceneObject _target = null!;
    private SceneObject _overlay = null!;
    private SceneSprite _overlayTop = null!;
    private ParticleSystem _frozenParticles = null!;
    private ParticleSystem _defrostingParticles = null!;
    private SceneObject _selectableLighting = null!;
    private float _radius;

    public void SetTexture(int texture) => _picture.number = texture;

    public void SetRadius(float radius) => _radius = radius;

    public void SetLighting(BallsLightingConfig lighting) => _picture.light = lighting.light;

    public void SetSelectableHighlight(bool isHighlighted) => _selectableLighting.SetActive(isHighlighted);

    public void SetFrozenOverlay(Sprite? sprite, bool immediately)
    {
        // Must be read before the frost is stopped or started below, as the running particles are
        // the only record of the earlier state.
        var wasFrozen = _frozenParticles.isPlaying;
        _overlay.SetActive(sprite != null);
        _defrostingParticles.Stop();
        // The splash follows every change from a frozen ball that isn't immediate, even one to
        // another ice sprite.
        if (wasFrozen && !immediately)
            _defrostingParticles.Play();
        if (sprite == null)
        {
            _frozenParticles.Stop();
            return;
        }
        _frozenParticles.Play();
        _overlayTop.sprite = sprite;
    }

    protected override void OnEnabled()
    {
        _overlay.SetActive(false);
        _selectableLighting.SetActive(false);
        _frozenParticles.Stop();
        _defrostingParticles.Stop();
    }

    /// <summary>After everything that moves balls.</summary>
    protected override void OnLateUpdate()
    {
        if (engine.mainCamera is not { } camera)
            return;
        // a pixel more than it measures, or with its soft edge it would look too small
        var pixel = 2 * camera.orthographicSize / engine.screenSize.Y;
        // A view 1.5 units high on 1000 pixels gives a pixel of 0.0015, so a radius of 0.03
        // becomes a scale of 0.0615.
        transform.localScale = new Vector3(pixel + 2 * _radius);
        _picture.Refresh(camera, _radius);
        // The ball's own rotation would otherwise turn the light and the ice with it.
        _target.transform.rotation = Quaternion.Identity;
    }
}
