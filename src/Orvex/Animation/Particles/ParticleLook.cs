using SkiaSharp;

namespace Orvex;

/// <summary>How particles are painted: soft dots, or whatever shape is given.</summary>
public sealed class ParticleLook
{
    private readonly SKPaint _paint = new() { IsAntialias = true };

    /// <summary>Draws a shape of size 1 around the origin. The particle's own number tells one from another.</summary>
    public Action<SKCanvas, SKPaint, float>? shape { get; set; }

    /// <summary>The canvas must have its origin at the object and y up.</summary>
    internal void Draw(SKCanvas canvas, ParticleSystem system, Color color)
    {
        foreach (ref readonly var particle in system.particles)
        {
            var place = system.PlaceOf(particle);
            _paint.ColorF = color * system.colorOverAge.Evaluate(particle.age);
            canvas.Save();
            canvas.Translate(place.X, place.Y);
            canvas.RotateDegrees(particle.rotation);
            canvas.Scale(particle.size * system.sizeOverAge.Evaluate(particle.age));
            if (shape != null)
                shape(canvas, _paint, particle.seed);
            else
                canvas.DrawCircle(0, 0, .5f, _paint);
            canvas.Restore();
        }
    }
}
