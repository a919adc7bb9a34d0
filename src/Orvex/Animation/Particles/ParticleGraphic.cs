using System.Numerics;
using SkiaSharp;

namespace Orvex;

/// <summary>Draws the particle system of its object on a canvas.</summary>
public sealed class ParticleGraphic : Graphic
{
    public ParticleLook look { get; } = new();

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (GetComponent<ParticleSystem>() is not { } system)
            return;
        canvas.Translate(rect.pivot.X * size.X, (1 - rect.pivot.Y) * size.Y);
        canvas.Scale(1, -1);
        look.Draw(canvas, system, color);
    }
}
