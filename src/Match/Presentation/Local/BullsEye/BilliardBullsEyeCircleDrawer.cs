using System.Collections;
using Common.Core.Visualizers;
using Orvex;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;

namespace Client.Core.BullsEye;

/// <summary>One circle of the target.</summary>
/// <param name="color">Of its line, and of the light over it when it is won.</param>
/// <param name="fillAlpha">How much of the colour lies on the cloth otherwise.</param>
public sealed class BilliardBullsEyeCircleDrawer(Color color, float fillAlpha) : KelvoBehavior
{
    /// <summary>In metres.</summary>
    public const float OutlineThickness = 0.0055f;

    private SceneShape _disc;
    private SceneShape _outline;
    private SimpleAnimationController _winAnimation;
    private string _soundName = "";

    public bool isAnimationPlaying => _winAnimation.isPlaying;

    public void Prepare(float circleRadius, float outlineRadius, string soundName)
    {
        _winAnimation.SetNormalizedTimeWithStop(0);
        _disc.shape = new Disc(circleRadius);
        _outline.shape = new Disc(outlineRadius);
        _soundName = soundName;
    }

    public IEnumerator PlayWinAnimation()
    {
        _winAnimation.SetNormalizedTimeWithStop(0);
        _winAnimation.Play(1);
        SoundManagerStaticContainer.instance?.PlaySoundUi(_soundName, 0);
        while (_winAnimation.isPlaying)
            yield return null;
        _winAnimation.SetNormalizedTimeWithStop(1);
    }

    protected override Node Build()
    {
        var node = Box(Part(0).As(out _disc), Part(OutlineThickness).As(out _outline)).As(out _winAnimation);
        _winAnimation.Clip(1.1f).Track(alpha => _disc.color = color.WithAlpha(alpha),
            (0, fillAlpha), (0.12f, 0.95f), (0.4f, 0.3f), (0.55f, 0.95f), (1.1f, 0.7f));
        return node;
    }

    private Node Part(float thickness) => new Node("Circle").With<SceneShape>(circle =>
    {
        circle.sortOrder = TableLayers.Target;
        circle.style = new ShapeStyle(thickness);
        circle.color = color.WithAlpha(thickness > 0 ? 0.85f : fillAlpha);
    });
}
