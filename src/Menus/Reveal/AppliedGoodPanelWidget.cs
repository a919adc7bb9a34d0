using System.Collections;
using Art.Theme;
using Client.AnimationsHelpers;
using Common.CancellationToken;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;

namespace Client.Ui.AppliedGoods;

/// <summary>The shade behind what is revealed.</summary>
public sealed class AppliedGoodPanelWidget : KelvoBehavior
{
    private SimpleAnimationController _animationController;
    private Clip _showAnimation;
    private Clip _hideAnimation;

    public enum HeightMode
    {
        Default,
        AccountProgressLevelUp,
    }

    public IEnumerator Show(ICancellationToken cancellationToken, HeightMode heightMode)
    {
        rect.SetSize(RectAxis.Vertical, heightMode switch
        {
            HeightMode.Default => 620,
            HeightMode.AccountProgressLevelUp => 900,
            _ => throw new ArgumentOutOfRangeException(nameof(heightMode)),
        });
        sceneObject.SetActive(true);
        yield return _animationController.PlayAnimationClip(_showAnimation, cancellationToken);
    }

    public IEnumerator Hide(ICancellationToken cancellationToken)
    {
        yield return _animationController.PlayAnimationClip(_hideAnimation, cancellationToken);
        sceneObject.SetActive(false);
    }

    protected override Node Build()
    {
        var shade = Image(new Dusk().ToSprite()).Fill().As(out Image image);
        var root = Box(shade).Fill().Anchor(0, .5f, 1, .5f).As(out _animationController);
        _showAnimation = _animationController.Clip(.4f, "Show").Track(Fade, 0, 1);
        _hideAnimation = _animationController.Clip(.15f, "Hide").Track(Fade, 1, 0);
        return root;

        void Fade(float alpha) => image.color = Color.White.WithAlpha(alpha);
    }
}
