using SkiaSharp;

namespace Orvex;

/// <summary>Draws the particle system of its object over the table.</summary>
public sealed class SceneParticleGraphic : SceneGraphic
{
    public ParticleLook look { get; } = new();

    protected override void Draw(SKCanvas canvas)
    {
        if (GetComponent<ParticleSystem>() is { } system)
            look.Draw(canvas, system, color);
    }
}
