/*
 * Paints the scenes and props of two events. Sea and Gorge fill a whole landscape, while isles and
 * pillars are props drawn in their own units and scaled to the width they are given. Boat and
 * Stones draw directly on a canvas, partly through a Scenery wrapped around that same canvas, so
 * their calls stack in plain order. Throughout, what is far or underneath is painted first, and
 * later shapes hide the feet and seams of earlier ones.
 */
using Art.Icons;
using Art.Theme;
using SkiaSharp;
using static Art.Episodes.Scenery;
using static System.FormattableString;

namespace Art.Episodes;

/// <summary>The places of the treasure trip and of the race over the stones.</summary>
public static class EventPictures
{
    public static Picture sea { get; } = new Landscape(Sea);
    public static Picture gorge { get; } = new Landscape(Gorge);

    /// <summary>Painted for 500 by 400; a chest stands at 250, 270.</summary>
    public static IReadOnlyList<Picture> isles { get; } = [Isle(0), Isle(1), Isle(2)];

    /// <summary>Painted for 200 by 400: the middle of its flat top is at 100, 40, and its foot is lost in the mist.</summary>
    public static Picture stone { get; } = Pillar(isGreen: false);

    /// <inheritdoc cref="stone"/>
    public static Picture bank { get; } = Pillar(isGreen: true);

    /// <summary>
    /// Kind 0 has two palms and no peak, kind 1 a peak and one palm, kind 2 a larger peak and two
    /// palms.
    /// </summary>
    private static Prop Isle(int kind) => new(500, scene =>
    {
        scene.Disc(250, 312, 246, 0x7FE0D2, .3f, .34f);
        scene.Disc(250, 308, 222, 0xD9FFF4, .5f, .3f);
        scene.Shape("M44 304 C50 250 150 226 250 226 C360 224 452 252 456 304 C440 376 60 376 44 304 Z", 0xFFE7B0, 0xDDA968);
        // Before the grass, which then covers the foot of the peak. The scale is .75 for kind 1
        // and .95 for kind 2.
        if (kind > 0)
            scene.At(kind == 1 ? 340 : 318, 270, .55f + kind * .2f, () => scene.Peak(0, 0, 90, kind == 1 ? 0x9AA7B0u : 0xA8705Cu, 0x5E6470));
        scene.Shape("M88 280 C100 234 180 212 250 214 C330 212 402 238 414 280 C360 316 140 316 88 280 Z", 0x7CC760, 0x3E9458);
        scene.Palm(112, 272, .72f, 0x8F5733, 0x1F8A58);
        // The second palm stands right on kind 0; on kind 2 it moves left, away from the peak at
        // 318.
        if (kind != 1)
            scene.Palm(kind == 0 ? 372 : 160, 256, .56f, 0x8F5733, 0x35A566);
        scene.Disc(392, 322, 17, 0x8B929C, flat: .7f);
        scene.Disc(414, 314, 10, 0xA9B0B8, flat: .7f);
    });

    private static Prop Pillar(bool isGreen) => new(200, scene =>
    {
        // From the top colour to the foot colour, which then thins out to nothing, so the pillar
        // has no visible lower end.
        SKColor[] Fading(uint top, uint foot) => [Of(top), Of(foot), Of(foot, .75f), Of(foot, 0)];
        scene.Wash("M4 44 L18 104 L34 128 L40 230 L58 400 H146 L158 250 L170 130 L184 100 L196 44 Z", Fading(0xA85F48, 0x5E3550));
        // The shaded side repeats the right-hand points of the outline above, so both edges
        // coincide.
        scene.Wash("M122 70 L128 140 L114 250 L118 400 H146 L158 250 L170 130 L184 100 L196 44 Z", Fading(0x6E3A3E, 0x3E2644));
        scene.Line("M22 106 Q90 132 180 102 M40 186 Q96 204 160 184", 2.5f, 0x3E2644, .35f);
        scene.Shape("M2 42 C4 -8 196 -8 198 42 V52 C190 100 10 100 2 52 Z", isGreen ? 0x3F7D4Eu : 0xB8764Eu);
        // The same upper curve as the shape before, but ending higher, which leaves a strip of
        // that one visible as the slab's thickness.
        scene.Shape("M2 42 C4 -8 196 -8 198 42 C190 88 10 88 2 42 Z", isGreen ? [0x9BCB6A, 0x5FA35A] : [0xF7D39A, 0xDFA56C]);
    });

    private static void Sea(Scenery scene)
    {
        scene.Band(0, 330, 0x17365E, 0x3E6C9A, 0xF2BE96);
        scene.Light(1380, 320, 520, 0xFFE2A8, .6f, .5f);
        scene.Disc(1380, 316, 64, 0xFFF3CF);
        scene.Cloud(560, 250, 1.1f, 0xFFE0C8, .5f);
        scene.Cloud(1680, 236, .9f, 0xFFE0C8, .5f);
        scene.Shape("M60 330 Q170 270 260 304 Q330 286 420 330 Z M880 330 Q960 296 1060 330 Z", 0x4E6F94);
        // Starts at 326, four above the end of the sky, so no gap opens at the horizon; it also
        // covers the feet of the distant hills.
        scene.Band(326, 1080, 0x58B4BC, 0x1F8CA4, 0x126486, 0x0C3F60);
        scene.Glitter(1380, 334, 520, 90, 0xFFF0C2, 30);
        for (var i = 0; i < 70; i++)
        {
            // 0 is far and 1 is near, setting height and size together: .5 gives y 720 and scale
            // .85.
            var near = scene.Between(0, 1);
            scene.At(scene.Between(0, Width), 370 + near * 700, .5f + near * .7f, () => scene.Line("M-36 0 q12 -12 24 0 q12 -12 24 0 q12 -12 24 0", 3.5f, 0xCFF7F2, .22f));
        }
    }

    private static void Gorge(Scenery scene)
    {
        scene.Band(0, 1080, 0x261C44, 0x6A3560, 0xDD7A5C, 0xB85A62, 0x52305A, 0x241A3C);
        scene.Stars(60, 260);
        scene.Light(900, 440, 620, 0xFFC983, .5f, .6f);
        scene.Disc(900, 440, 84, 0xFFE9B8);
        scene.Cloud(1240, 280, 1.3f, 0xF2A088, .4f);
        // The paler, smaller row comes first and the darker one stands in front. Rocks rise with
        // their distance from the sun at 900, by 100 at x = 0, and so frame it. Invariant keeps a
        // decimal point in the path data under any culture.
        foreach (var (top, scale, color) in new (float, float, uint)[] { (440, .8f, 0xB05E68), (500, 1.15f, 0x7E4462) })
            for (var x = scene.Between(-80, 40); x < Width + 100; x += scene.Between(250, 400) * scale)
                scene.At(x, top + scene.Between(-50, 50) - MathF.Abs(x - 900) / 9, scale, () => scene.Wash(
                    Invariant($"M-150 420 L-104 130 L-80 110 L-70 8 L-52 0 H{scene.Between(30, 60)} L72 14 L84 140 L112 160 L150 420 Z"), Of(color), Of(color, .8f), Of(color, 0)));
        // The step of 340 leaves 1 when divided by 3, so the heights of the mist cycle through
        // 1000, 960 and 1040.
        for (var x = 100; x < Width; x += 340)
            scene.Light(x, 1040 - x % 3 * 40, 420, 0xB98AC4, .2f, .3f);
    }

    internal static void Boat(SKCanvas canvas)
    {
        var scene = new Scenery(canvas);
        using var sail = Shapes.Svg("M52 10 C76 22 86 44 84 62 H52 Z");
        using var jib = Shapes.Svg("M46 20 C34 34 22 48 16 62 H46 Z");
        using var hull = Shapes.Svg("M5 66 Q50 72 97 63 C92 82 80 92 68 92 H26 C14 90 7 80 5 66 Z");
        // The mast comes before sails and hull; the hull hides its foot at 70.
        scene.Line("M49 4 V70", 3.5f, 0x6B4026);
        scene.Shape("M48 2 L30 7 L48 13 Z", 0xF25130);
        canvas.Body(sail, Palette.cream);
        canvas.Body(jib, Palette.coral);
        canvas.Body(hull, Palette.walnut.Lighter(6));
        scene.Line("M9 72 Q50 78 93 69", 2.6f, 0xFFB835);
        foreach (var x in new[] { 32, 49, 66 })
            scene.Disc(x, 83, 3, 0x4A2A1A);
    }

    internal static void Stones(SKCanvas canvas)
    {
        // The far, smaller stone first; a height of .45 of the width makes them look lying flat.
        foreach (var (x, y, radius) in new[] { (72, 44, 25), (30, 72, 28) })
        {
            using var stone = Shapes.Oval(x, y, radius, radius * .45f);
            canvas.Body(stone, Of(0xEBB87C), 13);
        }
        new Scenery(canvas).Line("M24 58 Q22 22 44 16", 4, 0xFFF6E4, .7f);
        Treasure.Pearl(canvas, 66, 22, 17, Palette.cream);
    }

    /// <summary>Scaled by its width.</summary>
    private sealed record Prop(float width, Action<Scenery> paint) : Picture
    {
        public override void Paint(SKCanvas canvas, SKRect rect)
        {
            var scene = new Scenery(canvas);
            // Only the width sets the scale; the height of rect is not used. An isle 400 wide is
            // scaled by .8, which puts its chest at 200, 216 from the corner.
            scene.At(rect.Left, rect.Top, rect.Width / width, () => paint(scene));
        }
    }
}
