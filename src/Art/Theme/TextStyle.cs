using Orvex;

namespace Art.Theme;

/// <param name="face">File name of the font's cut, without its ending.</param>
/// <param name="tracking">Space added between letters, in parts of the size.</param>
/// <param name="line">Line height, in parts of the size.</param>
public sealed record TextStyle(float size, string face, float tracking = 0, float line = 1.2f)
{
    /// <summary>The few words over something won.</summary>
    public static readonly TextStyle triumph = new(104, ExtraBold, -0.025f);
    public static readonly TextStyle display = new(64, ExtraBold, -0.02f);
    public static readonly TextStyle dialogTitle = display with { size = 54 };
    public static readonly TextStyle title = new(44, ExtraBold, -0.015f);
    public static readonly TextStyle cardTitle = title with { size = 38 };
    public static readonly TextStyle heading = new(32, ExtraBold, -0.01f);
    public static readonly TextStyle posterHeading = heading with { size = 28 };
    public static readonly TextStyle strong = new(26, "OpenSans-Bold");
    public static readonly TextStyle body = new(24, "OpenSans-SemiBold", 0, 1.38f);
    public static readonly TextStyle small = body with { size = 22 };
    public static readonly TextStyle number = new(44, Narrow);
    public static readonly TextStyle cardNumber = number with { size = 40 };
    public static readonly TextStyle rowNumber = number with { size = 30 };
    public static readonly TextStyle smallNumber = number with { size = 24 };

    private const string ExtraBold = "OpenSans-ExtraBold";
    private const string Narrow = "OpenSans_SemiCondensed-ExtraBold";

    public Font font => Font.Get(face);

    public void ApplyTo(Text text)
    {
        text.font = font;
        text.fontSize = size;
        text.tracking = tracking;
        text.lineHeight = line;
    }

    public static TextStyle Button(float height) => number with { size = height >= 90 ? 40 : height >= 64 ? 30 : 24 };

    /// <summary>Digits in a ball of this width.</summary>
    public static TextStyle Ball(float width, int digits) => digits > 1
        ? new(width * 0.36f, "OpenSans_Condensed-ExtraBold")
        : new(width * 0.42f, Narrow);
}
