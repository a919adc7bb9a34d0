using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// Draws the particle system of its object on a canvas: soft dots, or whatever shape it is given.
public sealed class ParticleGraphic : Graphic
{
    private readonly SKPaint _paint = new() { IsAntialias = true };

    /// Draws a shape of size 1 around the origin, y down. The particle's own number tells one from another.
    public Action<SKCanvas, SKPaint, float>? shape { get; set; }

    /// Lights up what is below instead of covering it.
    public bool glows
    {
        get => _paint.BlendMode == SKBlendMode.Plus;
        set => _paint.BlendMode = value ? SKBlendMode.Plus : SKBlendMode.SrcOver;
    }

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (GetComponent<ParticleSystem>() is not { } system)
            return;
        var origin = new Vector2(rect.pivot.X, 1 - rect.pivot.Y) * size;
        foreach (ref readonly var particle in system.particles)
        {
            var age = particle.age;
            var place = system.PlaceOf(particle);
            var scale = particle.size * system.sizeOverAge.Evaluate(age);
            _paint.ColorF = color * system.colorOverAge.Evaluate(age);
            canvas.Save();
            canvas.Translate(origin.X + place.X, origin.Y - place.Y);
            canvas.RotateDegrees(-particle.rotation);
            canvas.Scale(scale);
            if (shape != null)
                shape(canvas, _paint, particle.seed);
            else
                canvas.DrawCircle(0, 0, .5f, _paint);
            canvas.Restore();
        }
    }
}
