using Art.Table;
using System.Numerics;
using Orvex;
using Ui.Templates;

namespace Common.Core.Visualizers.BallHighlights;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>A pulsing ring that says: aim at this ball.</summary>
public sealed class BilliardBallHighlighter : KelvoBehavior
{
    private RingPicture _ring = null!;
    private HighlightAnimationController _animation = null!;
    private BilliardBall? _ball;

    public bool showing => _animation.showing;

    public void StartHighlight(BilliardBall ball)
    {
        _ball = ball;
        _animation.Show();
    }

    public void StopHighlight() => _animation.Hide();

    protected override Node Build()
    {
        var node = new Node("").With<RingPicture>(ring =>
        {
            ring.color = Signal.honey.ToColor();
            ring.sortOrder = TableLayers.Marks;
        }).As(out _ring).As(out _animation);
        _animation.SetUp(
            new Clip("Show", 0.25f).Track(alpha => _ring.color = _ring.color.WithAlpha(alpha), 0, 1, ease: Ease.Out),
            new Clip("Pulse", 1.2f).Track(pulse => _ring.pulse = pulse, (0, 0), (0.6f, 1), (1.2f, 0)).Loop());
        return node;
    }

    protected override void OnLateUpdate()
    {
        if (_ball == null)
            return;
        _ring.radius = _ball.radius;
        var place = _ball.viewTransform.position;
        transform.localPosition = new Vector3(place.X, transform.localPosition.Y, place.Z);
    }

    protected override void OnDisabled() => _ball = null;
}
