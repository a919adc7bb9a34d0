using Art.Icons;
using Orvex;
using SkiaSharp;
using static Orvex.Nodes;

namespace Common.Ui.Graphics.FlyingParticles;

partial class TargetParticlesFlyingWidget
{
    private const float IconSize = 64;

    protected override Node Build() => Box().With<ParticleSystem>(system =>
    {
        system.usesUnscaledTime = true;
        system.duration = .5f;
        system.lifetime = (.6f, .75f);
        system.speed = (150, 420);
        system.drag = .15f;
        system.size = (IconSize * .9f, IconSize * 1.1f);
        // they leap up, hang for a moment and are drawn in faster and faster
        system.weightOverAge = new Curve((0, 1), (.25f, 1), (1, 0));
        system.sizeOverAge = new Curve((0, .4f), (.2f, 1), (.85f, 1), (1, .7f));
        system.colorOverAge = new Gradient([new(0, Color.White)], [new(0, 1), new(.9f, 1), new(1, .2f)]);
        if (icon == null)
            FlyInLine(system);
    }).With<ParticleGraphic>(graphic =>
    {
        graphic.raycastTarget = false;
        graphic.look.shape = DrawIcon;
    }).As(out _particleSystem);

    /// <summary>Stars that follow each other closely on one way make a comet.</summary>
    private static void FlyInLine(ParticleSystem system)
    {
        system.duration = .16f;
        system.lifetime = (.75f, .88f);
        system.speed = (380, 420);
        system.direction = (-50, -30);
        system.size = (18, 60);
    }

    private void DrawIcon(SKCanvas canvas, SKPaint paint, float seed)
    {
        canvas.Scale(1 / IconSize, -1 / IconSize);
        Icons.Draw(canvas, icon ?? "star", SKRect.Create(-IconSize / 2, -IconSize / 2, IconSize, IconSize), paint);
    }
}
