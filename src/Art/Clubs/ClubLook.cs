using Art.Icons;
using Art.Table;
using Art.Theme;
using Orvex;
using SkiaSharp;

namespace Art.Clubs;

/// <summary>A club is known by the ball of its number, by its cloth and by its wood.</summary>
/// <param name="cloth">Where the lamp falls on it.</param>
public sealed record ClubLook(int number, SKColor cloth)
{
    public const int Count = 6;

    private static readonly uint[] _cloths = [0xFF2A9A7C, 0xFFB0603F, 0xFF2C7FB8, 0xFF8A5490, 0xFF4A5A82, 0xFFA32C45];
    private static readonly TableLook[] _tables =
    [
        TableLook.classic, new(new(0x9C6240), Timber.ebony), new(new(0x287496), Timber.ash),
        new(new(0x503458), Timber.mahogany), new(new(0x39476B), Timber.blackLacquer), new(new(0x511C35), Timber.gildedOak),
    ];

    public SKColor color => Palette.Ball(number);
    public TableLook table => _tables[number - 1];
    public Picture picture => new ClubPicture(number, cloth);
    public Picture logo => new ClubLogo(number, cloth);

    public static ClubLook Of(int clubIndex) => new(clubIndex + 1, new SKColor(_cloths[clubIndex]));

    /// <summary>For a banner, from its bottom to its top.</summary>
    public Gradient CreateGradient() => new(Dusk(cloth, .5f), Dusk(cloth, .1f));

    /// <summary>For what lies on that banner.</summary>
    public Color CreatePanelColor() => Dusk(cloth.Darker(18), .25f);

    private static Color Dusk(SKColor color, float share) => Color.Hex((uint)color.Mix(Palette.night, share) & 0xFFFFFF);
}

/// <summary>A brass medal with the club's ball on its cloth, over two cues, with a star for each step of its rank.</summary>
internal sealed record ClubLogo(int number, SKColor cloth) : Icon
{
    protected override void Paint(SKCanvas canvas)
    {
        Prizes.Cue(canvas, 45, Palette.Ball(number));
        Prizes.Cue(canvas, -45, Palette.Ball(number));
        using var rim = Shapes.Circle(50, 50, 37);
        using var field = Shapes.Circle(50, 50, 31.5f);
        canvas.Body(rim, Palette.brass, 2);
        canvas.Sunk(field, cloth.Darker(6));
        new ClubBall(number, new(.1f, .05f, 1), 0, cloth).Draw(canvas, new(50, 45), 19, 0);
        for (var i = 0; i < number; i++)
        {
            var (sin, cos) = MathF.SinCos((i - (number - 1) / 2f) * .44f);
            Treasure.Star(canvas, 50 + sin * 25, 50 + cos * 25, 4.6f);
        }
    }
}

/// <summary>The upper part of the card of a club that is still being built: an empty rack on a covered table.</summary>
public sealed record ComingSoonPicture : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var card = Shapes.Round(new(rect.Left, rect.Top, rect.Right, rect.Bottom + Corner.LargeCard), Corner.LargeCard);
        canvas.Save();
        canvas.ClipRect(rect);
        canvas.ClipPath(card, antialias: true);
        new PictureField(Palette.petrol, false, 0).Paint(canvas, rect);
        canvas.InBox(SKRect.Inflate(rect, 0, -rect.Height * .12f), static box =>
        {
            using var frame = Shapes.Triangle(50, 42, 116, 14);
            using var inside = Shapes.Triangle(50, 45, 96, 10);
            box.Shadow(frame, 5, 8, Palette.shade.Fade(.5f));
            box.Body(frame, Palette.walnut, 2.5f);
            box.Sunk(inside, Palette.lift);
            box.InBox(SKRect.Create(29, 38, 42, 42), new BallMark(Palette.steel.Darker(14), "?").Paint);
        });
        canvas.Restore();
    }
}
