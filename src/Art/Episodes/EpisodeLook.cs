/*
 * Defines six episodes and paints what belongs to them. Each entry of the list pairs a landscape
 * and a host with a dark colour and four ball colours; the constructor only wraps the painting
 * actions, which run when a picture is painted. Host layers an animal, its hat, a sleeve and a paw
 * around a cue. The hats share the animal's box of 100 and may rise above it into negative y, so
 * Host shrinks and lowers both together.
 */
using Art.Avatars;
using Art.Theme;
using SkiaSharp;

namespace Art.Episodes;

/// <summary>An episode's landscape, its host and the colours of its balls.</summary>
public sealed class EpisodeLook
{
    /// <summary>
    /// In the order strong, pale, second, dark; GetBall reads four, so an entry with fewer would
    /// fail there.
    /// </summary>
    private readonly uint[] _ballColors;

    private EpisodeLook(Action<Scenery> landscape, string animal, Action<Scenery> hat, uint color, params uint[] ballColors)
    {
        background = new Landscape(landscape);
        character = new Host(animal, hat);
        this.color = Scenery.Of(color);
        _ballColors = ballColors;
    }

    /// <summary>
    /// The order matters beyond display: GetBall derives the tilt from an entry's place here.
    /// </summary>
    public static IReadOnlyList<EpisodeLook> all { get; } =
    [
        new(Landscapes.Bay, "raccoon", Hats.Captain, 0x2B4570, 0x1F5FC4, 0xFFF1DC, 0xE8503A, 0x17335C),
        new(Landscapes.Garden, "panda", Hats.Straw, 0x1B5548, 0x1E9468, 0xFFE3E6, 0xE0668E, 0x145048),
        new(Landscapes.Dunes, "lion", Hats.Fez, 0x743B29, 0xE9822F, 0xFFEBC0, 0x1F8C8C, 0x7A3040),
        new(Landscapes.Glacier, "penguin", Hats.Bobble, 0x1C4C6C, 0x3FA9E0, 0xF2FBFF, 0x35C79A, 0x3D3F9E),
        new(Landscapes.Fair, "monkey", Hats.Top, 0x6A2A5C, 0xDD2F48, 0xFFE08A, 0x2F86E4, 0x6A3AA8),
        new(Landscapes.Observatory, "owl", Hats.Wizard, 0x342C74, 0x7A4FE0, 0xE6E0FF, 0xF0701E, 0x191748),
    ];

    public Picture background { get; }
    public Picture character { get; }

    /// <summary>As dark as a poster.</summary>
    public SKColor color { get; }

    /// <summary>Neighbours differ in colour, and no two episodes have a pattern at the same tilt.</summary>
    public Picture GetBall(int index)
    {
        var (strong, pale, second, dark) = (_ballColors[0], _ballColors[1], _ballColors[2], _ballColors[3]);
        // A rare ball gets the same gold figure in all episodes, on dark or strong by parity.
        // Otherwise the remainder by 3 picks the pair, and each pair's figure is the next one's
        // ground: strong, pale, second.
        var (ground, figure) = PatternBall.IsRare(index) ? (index % 2 == 0 ? dark : strong, 0xFFC53Du) : (index % 3) switch
        {
            0 => (strong, pale),
            1 => (pale, second),
            _ => (second, dark),
        };
        // The place in the list is found by reference. The tilt stays from -.6 to just under .6:
        // for the second episode and index 3, (5 + 3) * .37 = 2.96, which leaves .56 and gives
        // -.04.
        return new PatternBall(index, Scenery.Of(ground), Scenery.Of(figure), (all.TakeWhile(look => look != this).Count() * 5 + index) * .37f % 1.2f - .6f);
    }

    /// <summary>From the chest up, with a hat and a cue; it stands on the lower edge of whatever shows it.</summary>
    private sealed record Host(string animal, Action<Scenery> hat) : Picture
    {
        public override void Paint(SKCanvas canvas, SKRect rect) => canvas.InBox(rect, box =>
        {
            var scene = new Scenery(box);
            // The sleeve runs down to about 22 + 122 * .72 = 110, so the clip ends it at the lower
            // edge of the box.
            box.ClipRect(SKRect.Create(100, 100));
            // Leaves room for the hat: the wizard's tip at -24 lands at 22 - 24 * .72, about 4.7,
            // still inside the box.
            scene.At(13, 22, .72f, () =>
            {
                Animals.all[animal].Paint(box);
                hat(scene);
                PaintSleeve(box, Animals.all[animal].coat);
                // Last, so that paw and cue lie over the sleeve; the 9 tilts both together.
                scene.At(95, 92, 1, () => PaintPaw(scene, Animals.all[animal].fur), 9);
            });
        });

        private static void PaintSleeve(SKCanvas canvas, SKColor coat)
        {
            using var arm = Shapes.Svg("M70 122 C74 110 80 101 87 96 L103 99 C104 108 102 116 98 122 Z");
            using var cuff = Shapes.Svg("M86 97.500 Q87 93.500 90 93 L102 95.500 Q104.500 97 103.500 101.500 Q95 102 86 97.500 Z");
            canvas.Shadow(arm, 1, 4, Palette.shade.Fade(.4f));
            canvas.Body(arm, coat);
            canvas.Fill(cuff, Palette.cream, Palette.dune);
        }

        /// <summary>Closed around the cue, with three fingers in front of it.</summary>
        private static void PaintPaw(Scenery scene, SKColor fur)
        {
            using var palm = Shapes.Oval(-.5f, -1, 8.2f, 7.6f);
            scene.canvas.Body(palm, fur.Darker(6));
            // Between palm and fingers, so the hand closes around it. Moved down by 20, the cue is
            // held 20 units above its lower end.
            scene.At(0, 20, 1, () => PaintCue(scene));
            // Runs for 2.4, -1.8 and -6, which makes three fingers. They are 4.6 high at steps of
            // 4.2 and so overlap slightly.
            for (var y = 2.4f; y > -7; y -= 4.2f)
            {
                using var finger = Shapes.Round(SKRect.Create(-7.4f, y - 2.3f, 13.2f, 4.6f), 2.3f);
                scene.canvas.Shadow(finger, .7f, 1.4f, Palette.shade.Fade(.45f));
                scene.canvas.Fill(finger, fur.Lit(7), fur.Darker(5));
            }
        }

        private static void PaintCue(Scenery scene)
        {
            scene.Shape("M-3.200 0 L-1.500 -112 H1.500 L3.200 0 Z", 0xF3D9A4, 0xD9A562);
            // Covers the lowest 42 units of the shaft and is a trace wider, 3.3 against 3.2 at the
            // foot, so no light wood shows beside it.
            scene.Shape("M-3.300 0 L-2.600 -42 H2.600 L3.300 0 Z", 0x5A2E22);
            scene.Shape("M-2.700 -42 v-3 h5.400 v3 Z", 0xFFB835);
            scene.Shape("M-1.500 -112 v-5 h3 v5 Z", 0xFFF9ED);
            scene.Line("M-.4 -118 h.8", 2.2f, 0x2F86E4);
        }
    }
}

internal sealed record Landscape(Action<Scenery> paint) : Picture
{
    /// <summary>
    /// Holds only if the painting action fills the whole scene.
    /// </summary>
    public override bool opaque => true;

    public override void Paint(SKCanvas canvas, SKRect rect) => Scenery.Cover(canvas, rect, paint);
}

/// <summary>For the head of an animal in its box of 100.</summary>
internal static class Hats
{
    public static void Captain(Scenery scene)
    {
        Piece(scene, "M24 26 C12 16 18 2 50 0 C82 2 88 16 76 26 Z", 0xFFF6E4);
        Piece(scene, "M24 22 Q50 15 76 22 V29 Q50 42 24 29 Z", 0x26455A);
        scene.Line("M26 26 Q50 20 74 26", 1.6f, 0xFFB835);
        Star(scene, 50, 11, 6);
    }

    public static void Straw(Scenery scene)
    {
        Piece(scene, "M2 29 Q30 12 50 -6 Q70 12 98 29 Q50 40 2 29 Z", 0xEBC070);
        scene.Line("M50 -3 L26 31 M50 -3 V33 M50 -3 L74 31", .7f, 0xA8752F, .6f);
        scene.Line("M29 14 Q50 20 71 14", 3, 0xE0668E);
    }

    public static void Fez(Scenery scene)
    {
        Piece(scene, "M33 22 L37 -4 Q50 -8 63 -4 L67 22 Q50 28 33 22 Z", 0xC72C42);
        scene.Line("M50 -6 Q68 -8 71 8", 1.4f, 0x2B2740);
        // The tassel comes after the cord and hides its lower end at 71, 8.
        Piece(scene, "M69 7 H73 L76 20 H67 Z", 0xFFB835);
    }

    public static void Bobble(Scenery scene)
    {
        Piece(scene, "M20 30 C20 -6 80 -6 80 30 Z", 0xE8503A);
        // Brim and bobble are one path; the two arcs form a circle of radius 9 around 50, -2.
        Piece(scene, "M17 26 Q50 14 83 26 V35 Q50 24 17 35 Z M41 -2 a9 9 0 1 0 18 0 a9 9 0 1 0 -18 0 Z", 0xFFF6E4);
        scene.Line("M31 16 l5 -5 l5 4 l4.500 -5 l4.500 4.500 l4.500 -4.500 l4.500 5 l5 -4 l5 5", 1.6f, 0xFFF6E4);
    }

    /// <summary>
    /// Drawn around its own origin, then set on the head at 50, 24 with a slight tilt. The brim
    /// comes last and covers the lower ends of crown and band.
    /// </summary>
    public static void Top(Scenery scene) => scene.At(50, 24, 1, () =>
    {
        Piece(scene, "M-19 0 L-22 -36 Q0 -42 22 -36 L19 0 Z", 0x6A3AA8);
        Piece(scene, "M-20 -12 Q0 -8 20 -12 L19 0 H-19 Z", 0xFFB835);
        Piece(scene, "M-34 -4 Q0 2 34 -4 Q34 8 0 8 Q-34 8 -34 -4 Z", 0x553088);
    }, -7);

    public static void Wizard(Scenery scene)
    {
        Piece(scene, "M28 24 C36 8 42 -16 70 -24 C62 -8 66 8 72 24 Z", 0x4A3FB0);
        Piece(scene, "M14 27 Q50 12 86 27 Q50 38 14 27 Z", 0x3B3294);
        Star(scene, 50, 9, 6);
        Star(scene, 57, -7, 3.5f);
    }

    private static void Star(Scenery scene, float x, float y, float radius)
    {
        using var star = Shapes.Star(x, y, radius, .5f);
        scene.canvas.Fill(star, Palette.honey);
    }

    /// <summary>
    /// The shadow falls on whatever is already there, so pieces must come from back to front.
    /// </summary>
    private static void Piece(Scenery scene, string outline, uint color)
    {
        using var path = Shapes.Svg(outline);
        scene.canvas.Shadow(path, 1.5f, 3, Palette.shade.Fade(.3f));
        scene.canvas.Body(path, Scenery.Of(color));
    }
}
