using System.Numerics;
using Art.Icons;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Common.Ui.Graphics.FlyingParticles;

/// <summary>Draws the particles of its object as a comet: a star flies ahead, and those behind it are lights that shrink and fade.</summary>
public sealed class Comet : Graphic
{
    private const float StarSize = 64;
    private const float FirstLight = 26;
    private const float LastLight = 6;

    private static readonly Halo _glow = new(Palette.honey.Fade(.8f));

    private readonly SKPaint _paint = new() { IsAntialias = true };

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var system = GetComponent<ParticleSystem>()!;
        var particles = system.particles;
        for (var i = particles.Length - 1; i >= 0; i--)
        {
            var place = system.PlaceOf(particles[i]);
            canvas.Save();
            canvas.Translate(place.X, -place.Y);
            if (i == 0)
                Icons.Draw(canvas, "star", SKRect.Create(-StarSize / 2, -StarSize / 2, StarSize, StarSize));
            else
                DrawLight(canvas, (float)i / system.maxParticles);
            canvas.Restore();
        }
    }

    /// <param name="lag">From 0, right behind the star, to 1.</param>
    private void DrawLight(SKCanvas canvas, float lag)
    {
        _paint.Color = Palette.lamplight.Fade(1 - lag * lag);
        canvas.Scale(float.Lerp(FirstLight, LastLight, lag));
        canvas.DrawCircle(0, 0, .5f, _paint);
        canvas.Scale(1 / StarSize);
        _glow.Draw(canvas, SKRect.Create(-StarSize, -StarSize, 2 * StarSize, 2 * StarSize), _paint);
    }
}
