/*
 * Describes an event's look by a few values, from which the properties of EventLook build the
 * table, room, poster and sprites when asked. EventRoom paints the plain Room first and then,
 * clipped to the rectangle, either beams or a glow from below, and specks on top. Its random
 * numbers start from a fixed seed in each Paint, so the same rectangle gives the same picture.
 */
using Art.Table;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Art.Events;

/// <summary>How an event of live matches looks, from its card to its cloth.</summary>
/// <param name="key">Of a win streak's theme as the server names it, and the end of the keys of its texts.</param>
/// <param name="logo">The name of an icon.</param>
public sealed record EventLook(string key, string logo, SKColor color, uint cloth, Motif motif)
{
    /// <summary>
    /// Has to match the length of all, which is filled by hand.
    /// </summary>
    public const int Count = 3;

    public static readonly EventLook ember = new("Ember", "logo ember", new(0xFF55241C), 0x7A3322, Motif.Embers);
    public static readonly EventLook frost = new("Frost", "logo frost", new(0xFF16365C), 0x2F6E9E, Motif.Snow);
    public static readonly EventLook brawl = new("Brawl", "logo brawl", new(0xFF3D2049), 0x432863, Motif.Spotlights);
    /// <summary>
    /// Has to stay below the three looks: static fields are set in the order they are written, and
    /// above them it would hold nulls.
    /// </summary>
    public static readonly EventLook[] all = [ember, frost, brawl];

    public TableLook table => new(new(cloth), Timber.walnut);
    public Room room => new EventRoom(color, motif);
    public Poster poster => new(color.Lighter(8), .5f, .27f);
    public Sprite logoSprite => Icons.Icons.Sprite(logo);

    /// <summary>Behind the logo on the card among the events.</summary>
    public Sprite eventCardBackground => new EventRoom(color.Lighter(8), motif).ToSprite();

    public Sprite promotionBackground => new EventRoom(color.Lighter(8), motif, .7f).ToSprite();
}

/// <summary>
/// EventRoom tests for single motifs, so a new one would get the mist glow and round honey specks
/// until it has branches of its own.
/// </summary>
public enum Motif
{
    Embers,
    Snow,
    Spotlights,
}

/// <summary>The room with an event's weather in it.</summary>
internal sealed record EventRoom(SKColor color, Motif motif, float lightX = .5f) : Room(color, lightX)
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        base.Paint(canvas, rect);
        // The unit follows the area: 1600 by 900 gives 12, and so 12 * 3 + 14 = 50 specks.
        var (dice, unit) = (new Random(7), MathF.Sqrt(rect.Width * rect.Height) / 100);
        canvas.Save();
        canvas.ClipRect(rect);
        if (motif == Motif.Spotlights)
            PaintBeams(canvas, rect);
        else
            canvas.Glow(new(rect.MidX, rect.Bottom + rect.Height * .1f), rect.Width * .75f, (motif == Motif.Embers ? Palette.coral : Palette.mist).Fade(.3f), .4f);

        for (var i = 0; i < unit * 3 + 14; i++)
        {
            var height = dice.NextSingle();
            // Squaring draws embers towards the bottom: a height of .5 becomes .25.
            var place = new SKPoint(rect.Left + rect.Width * dice.NextSingle(), rect.Bottom - rect.Height * (motif == Motif.Embers ? height * height : height));
            // flakes are small up where the words stand
            var nearness = motif == Motif.Snow ? Math.Clamp(1.6f - 1.5f * height, .25f, 1) : 1;
            // The product of two random numbers leans towards 0, so large specks are rare.
            PaintSpeck(canvas, place, (unit * .5f + 4) * (.3f + dice.NextSingle() * dice.NextSingle()) * nearness, dice.NextSingle());
        }

        canvas.Restore();
    }

    private static void PaintBeams(SKCanvas canvas, SKRect rect)
    {
        // Lamp and foot are parts of the width, chosen so that the first two beams cross and the
        // last two as well. The lamps lie above the rectangle, where the clip set in Paint hides
        // them.
        foreach (var (from, to) in (ReadOnlySpan<(float, float)>)[(.04f, .3f), (.3f, .12f), (.7f, .88f), (.96f, .7f)])
        {
            var (lamp, foot, half) = (rect.Left + rect.Width * from, rect.Left + rect.Width * to, rect.Width * .13f);
            using var beam = Shapes.Polygon(1, lamp, rect.Top - rect.Height * .1f, foot + half, rect.Bottom, foot - half, rect.Bottom);
            canvas.Fill(beam, Palette.honey.Fade(.13f), Palette.honey.Fade(0));
        }
    }

    private void PaintSpeck(SKCanvas canvas, SKPoint place, float size, float chance)
    {
        var tint = motif == Motif.Snow ? Palette.cream : Palette.honey.Mix(Palette.coral, motif == Motif.Embers ? chance : 0);
        // About two in five flakes become stars; the others share the circle with the embers.
        using var speck = motif switch
        {
            Motif.Snow when chance > .6f => Shapes.Star(place.X, place.Y, size * 2.2f, size * .1f, 6, .32f),
            Motif.Spotlights => Shapes.Star(place.X, place.Y, size * 1.6f, size * .05f, 4, .25f),
            _ => Shapes.Circle(place.X, place.Y, size * .45f),
        };
        canvas.Glow(place, size * 2.6f, tint.Fade(motif == Motif.Embers ? .3f : .1f));
        canvas.Fill(speck, tint.Fade(motif == Motif.Embers ? .6f : .26f));
    }
}
