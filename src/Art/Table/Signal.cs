using Art.Theme;
using SkiaSharp;

namespace Art.Table;

/// <summary>Colours that mean something during a match; little else on the screen is coloured.</summary>
public static class Signal
{
    /// <summary>Turn and time.</summary>
    public static readonly SKColor honey = Palette.honey;

    /// <summary>Danger, fouls, the last seconds.</summary>
    public static readonly SKColor red = new(0xFFFF5B52);

    /// <summary>Right: a called pocket, a success.</summary>
    public static readonly SKColor mint = new(0xFF5FE0B0);
}
