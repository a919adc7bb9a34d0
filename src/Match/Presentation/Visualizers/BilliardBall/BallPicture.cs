using System.Numerics;
using Art.Table;
using Common.Core.Helpers;
using Orvex;
using SkiaSharp;

namespace Common.Core.BilliardBall;

using Camera = Orvex.Camera;

/// <summary>Paints a ball as its place, rotation and depth in a pocket ask for.</summary>
internal sealed class BallPicture : SceneGraphic
{
    /// <summary>How far below the table a ball is out of the light.</summary>
    private const float DarkDepth = 0.09f;

    private readonly BallPainter _painter = new();
    private Ball _ball;
    private Vector2 _screenPosition;
    private float _zoom;

    /// <summary>The one painted on the ball; 0 is the cue ball.</summary>
    public int number { get; set; }

    public BallLight? light { get; set; }

    // the ball's rotation is painted on it, the lamp's light stays where it is
    public override bool turns => false;

    protected override SKRect? unrecordedBounds
    {
        get
        {
            var reach = _zoom == 0 ? 0 : (_ball.radius + BallPainter.Margin / _zoom) / transform.lossyScale.X;
            return new SKRect(-reach, -reach, reach, reach);
        }
    }

    public void Refresh(Camera camera, float radius)
    {
        var place = transform.position;
        var depth = Math.Clamp((BilliardHelpers.BallRadius - place.Y) / DarkDepth, 0, 1);
        var ball = new Ball(number, new Vector2(place.X, place.Z), transform.rotation, radius * (1 - 0.2f * depth), depth, light);
        var screen = camera.WorldToScreen(place);
        var screenPosition = new Vector2(screen.X, engine.screenSize.Y - screen.Y);
        var zoom = engine.screenSize.Y / (2 * camera.orthographicSize);
        if (ball == _ball && screenPosition == _screenPosition && zoom == _zoom)
            return;
        (_ball, _screenPosition, _zoom) = (ball, screenPosition, zoom);
        SetDirty();
        engine.renderer.KeepSmooth();
    }

    protected override void Draw(SKCanvas canvas)
    {
        canvas.Scale(1 / transform.lossyScale.X);
        _painter.Draw(canvas, _ball, _screenPosition, _zoom);
    }

    protected override void OnDestroyed() => _painter.Dispose();
}
