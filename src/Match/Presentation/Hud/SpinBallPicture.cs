using System.Numerics;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>The cue ball with the point where the cue will hit it, as large as its rect.</summary>
public sealed class SpinBallPicture : Graphic
{
    private readonly SpinBall _ball = new();
    private Vector2 _spin;

    /// <summary>In the body of a button, on which the ball has a size of its own.</summary>
    public bool isButton { get; set; }

    /// <summary>From the ball's middle, -1 to 1 each way, with y up and x to the left.</summary>
    public Vector2 spin
    {
        get => _spin;
        set => Set(ref _spin, value);
    }

    /// <summary>How far from the middle the point can go, in units of the interface.</summary>
    public float reach => SpinBall.Reach * rect.size.X / 2;

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X / 2, size.Y / 2);
        var mark = _spin with { X = -_spin.X };
        if (isButton)
            _ball.DrawButton(canvas, mark);
        else
            _ball.Draw(canvas, mark, size.X / 2);
    }

    protected override void OnDestroyed() => _ball.Dispose();
}
