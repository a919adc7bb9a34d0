/*
 * Holds the named colours that the pictures share, and picks colours for balls and rarities. The
 * values are opaque; painters thin them with Fade or derive lighter and darker tones, so changing
 * one here also shifts the gradients, edges and shadows made from it.
 */
using SkiaSharp;

namespace Art.Theme;

public static class Palette
{
    public static readonly SKColor night = new(0xFF0B2129);
    public static readonly SKColor room = new(0xFF133540);
    public static readonly SKColor lift = new(0xFF1D4853);
    public static readonly SKColor petrol = new(0xFF2D6675);
    /// <summary>
    /// Serves as the colour of shadows and hollows, faded where it is used, as in Bubble and
    /// Hollow.
    /// </summary>
    public static readonly SKColor shade = new(0xFF04141A);

    /// <summary>
    /// Bubble and its Arrow both fill with this, so that no seam shows where they overlap.
    /// </summary>
    public static readonly SKColor ivory = new(0xFFFFF9ED);
    public static readonly SKColor sand = new(0xFFF4E9D5);
    public static readonly SKColor dune = new(0xFFE5D6BB);
    public static readonly SKColor ink = new(0xFF16343E);
    public static readonly SKColor secondInk = new(0xFF4B656F);
    public static readonly SKColor cream = new(0xFFFFF6E4);
    public static readonly SKColor mist = new(0xFFA9C6CA);

    /// <summary>
    /// Coral, fern, honey and cherry are the faces of the Start, Receive, Pay and Danger buttons;
    /// Buttons.InkShadow darkens the same colours, except honey, for label shadows.
    /// </summary>
    public static readonly SKColor coral = new(0xFFF25130);
    public static readonly SKColor fern = new(0xFF0F9A70);
    public static readonly SKColor honey = new(0xFFFFC043);
    /// <summary>
    /// The label colour on honey, where the other strong button colours carry white.
    /// </summary>
    public static readonly SKColor honeyInk = new(0xFF3B2506);
    public static readonly SKColor cherry = new(0xFFDD2F48);
    public static readonly SKColor violet = new(0xFF8A4FF0);

    /// <summary>What a lamp throws into a dark room.</summary>
    public static readonly SKColor lamplight = new(0xFFFFEDBE);

    /// <summary>
    /// Replaces a button's own colour when it is off, with offInk for its label; CueBall uses it
    /// too.
    /// </summary>
    public static readonly SKColor off = new(0xFFB9C0BC);
    public static readonly SKColor offInk = new(0xFF5F6E72);
    public static readonly SKColor azure = new(0xFF2F86E4);

    public static readonly SKColor brass = new(0xFFFFB835);
    public static readonly SKColor walnut = new(0xFF8F5733);
    public static readonly SKColor steel = new(0xFFA9BDC3);

    public static readonly SKColor season = new(0xFF583164);
    public static readonly SKColor dailyRack = new(0xFF194E42);
    public static readonly SKColor challenge = new(0xFF1D456F);
    public static readonly SKColor offer = new(0xFF743B29);
    public static readonly SKColor wine = new(0xFF6B2D3C);

    /// <summary>
    /// Index 0 is the cue ball and 1 to 8 are the balls of that number. Ball wraps higher numbers:
    /// 8 gives 7 % 8 + 1 = 8, 9 gives 8 % 8 + 1 = 1, and 15 gives 7. The order and the count of
    /// nine must stay.
    /// </summary>
    private static readonly SKColor[] _balls =
    [
        new(0xFFF8F1E2), new(0xFFF6B21B), new(0xFF1F5FC4), new(0xFFD9302F), new(0xFF6A3AA8),
        new(0xFFF0701E), new(0xFF4AA826), new(0xFF8E2430), new(0xFF14181D),
    ];

    /// <summary>0 is the cue ball; 9 to 15 have the colours of 1 to 7.</summary>
    public static SKColor Ball(int number) => _balls[number == 0 ? 0 : (number - 1) % 8 + 1];

    /// <summary>
    /// Rare shares azure, so changing that colour changes both; a rarity without an arm gets the
    /// grey at the end instead of an exception.
    /// </summary>
    public static SKColor Of(Rarity rarity) => rarity switch
    {
        Rarity.Common => new(0xFF2FA56F),
        Rarity.Rare => azure,
        Rarity.Epic => new(0xFFAE45CC),
        Rarity.Premium => new(0xFFF2A51F),
        _ => new(0xFF8198A0),
    };
}
