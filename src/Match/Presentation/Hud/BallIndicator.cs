/*
 * Keeps one ball picture whose hide animation runs from fully visible at 0 to shrunken and
 * transparent at 1. Show sets the picture and jumps to 0, while Appear jumps to 1 and plays
 * backwards, so Show has to come first. MoveFrom shifts the picture inside the indicator and
 * leaves the indicator's own rect in its place.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.GuiElemetns;
using static Orvex.Nodes;

namespace Common.Core.Hud;

/// <summary>A place in a tray with the ball that lies on it.</summary>
public sealed class BallIndicator : KelvoBehavior
{
    private const float HidingSeconds = .3f;
    private const float MovingSeconds = .22f;
    private const float HiddenScale = .6f;

    private Image _image;
    private PingPongAnimationController _hideAnimation;

    public SimpleAnimationController hideAnimation => _hideAnimation;

    /// <summary>
    /// The sprite stays set after hiding, so the animation time is what tells a hidden ball from a
    /// shown one.
    /// </summary>
    public bool Shows(Sprite icon) => sceneObject.activeSelf && _hideAnimation.normalizedTime < 1 && _image.sprite == icon;

    public void Show(Sprite icon)
    {
        _hideAnimation.SetNormalizedTimeWithStop(0);
        _image.sprite = icon;
    }

    /// <summary>The ball comes from another place in the tray.</summary>
    public void MoveFrom(Vector2 offset)
    {
        // A move still running would write the same position. With an offset of 40, the picture
        // stands at 40 for t = 0, at 10 for t = .75 and at 0 in the end.
        StopProcedures();
        StartProcedure(new Tween(EasingFunctions.OutCubic).Play(MovingSeconds, t => _image.rect.anchoredPosition = offset * (1 - t)));
    }

    public void Appear()
    {
        _hideAnimation.SetNormalizedTimeWithStop(1);
        _hideAnimation.Play(false);
    }

    protected override Node Build()
    {
        var picture = Box().Fill();
        picture.As(out _image);
        _image.raycastTarget = false;
        var node = Box(picture).As(out _hideAnimation);
        _hideAnimation.Clip(HidingSeconds)
            .Track(scale => picture.rect.localScale = new Vector3(scale, scale, 1), 1, HiddenScale, ease: Ease.In)
            .Track(alpha => _image.color = Color.White.WithAlpha(alpha), 1, 0, ease: Ease.In);
        return node;
    }
}
