using System.Numerics;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Common.Core.Visualizers.BallHighlights;

/// <summary>A flash around the ball that the player tapped.</summary>
public sealed class BilliardAimBallHighlighter : KelvoBehavior
{
    private RingPicture _ring = null!;
    private SimpleAnimationController _animation = null!;

    public void StartHighlight(Vector3 position)
    {
        StopHighlight();
        transform.position = position;
        _animation.SetNormalizedTimeWithStop(0);
        _animation.Play(1);
    }

    public void StopHighlight() => _animation.SetNormalizedTimeWithStop(1);

    protected override Node Build() =>
        new Node("").With<RingPicture>(ring => ring.sortOrder = TableLayers.Marks).As(out _ring)
            .With<ClipPlayer>(SetUp).As(out _animation);

    protected override void OnStarted() => StopHighlight();

    private void SetUp(ClipPlayer player)
    {
        _ring.radius = Helpers.BilliardHelpers.BallRadius;
        _ring.color = Color.White.WithAlpha(0);
        player.playAutomatically = false;
        player.Add("Flash", 0.4f)
            .Track(pulse => _ring.pulse = pulse, 0, 3, ease: Ease.Out)
            .Track(alpha => _ring.color = Color.White.WithAlpha(alpha), 0.9f, 0, ease: Ease.In);
    }
}
