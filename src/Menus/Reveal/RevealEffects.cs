using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.AppliedGoods;

internal static class RevealEffects
{
    private static readonly Sprite _rays = new Glory().ToSprite();

    /// <summary>Turning rays in the colour of the image. They are painted small and enlarged, which only makes them softer.</summary>
    public static Node Light(float scale, out Image rays) => Box(Image(_rays).At(Anchor.Center).Size(900, 900).With<Turning>()
            .With<Image>(image => image.raycastTarget = false).As(out rays))
        .At(Anchor.Center).Scale(scale);

    /// <summary>Only tinged with the colour: green or gold would turn muddy over the plum of the room.</summary>
    public static Color LightOf(SKColor color) => Palette.Of(Rarity.Epic).Lighter(22).Mix(color.Lighter(16), .18f).ToColor();

    /// <summary>A burst of small stars from the middle.</summary>
    public static Node Sparks(float scale, out ParticleSystem sparks) => Box().At(Anchor.Center).WithStars()
        .With<ParticleSystem>(system =>
        {
            system.duration = .05f;
            system.rate = 0;
            system.burst = 34;
            system.area = new Vector2(70, 90) * scale;
            system.lifetime = (.5f, 1.1f);
            system.speed = (350 * scale, 950 * scale);
            system.drag = .06f;
            system.gravity = new(0, -260);
            system.size = (14 * scale, 36 * scale);
            system.spin = (-200, 200);
            system.sizeOverAge = new Curve((0, .6f), (.2f, 1), (1, 0));
            system.colorOverAge = new Gradient(Palette.cream.ToColor(), Palette.honey.ToColor());
        }).As(out sparks);
}
