using Art.Icons;
using Orvex;
using SkiaSharp;
using static Orvex.Nodes;

namespace Common.Ui.Graphics.FlyingParticles;

partial class TargetParticlesFlyingWidget
{
    private const float IconSize = 64;

    protected override Node Build()
    {
        var root = Box().With<ParticleSystem>(SetUp).As(out _particleSystem);
        return icon == null ? root.With<Comet>(comet => comet.raycastTarget = false) : root.With<ParticleGraphic>(graphic =>
        {
            graphic.raycastTarget = false;
            graphic.look.shape = DrawIcon;
        });
    }

    private void SetUp(ParticleSystem system)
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
        // all on one way, closely behind each other
        if (icon == null)
            (system.duration, system.lifetime, system.speed, system.direction) = (.25f, .8f, 400, -40);
    }

    private void DrawIcon(SKCanvas canvas, SKPaint paint, float seed)
    {
        canvas.Scale(1 / IconSize, -1 / IconSize);
        Icons.Draw(canvas, icon!, SKRect.Create(-IconSize / 2, -IconSize / 2, IconSize, IconSize), paint);
    }
}
