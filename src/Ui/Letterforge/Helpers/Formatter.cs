using Orvex;
using TextFormatting;

namespace QuarnMobile.Letterforge.Helpers;

public static class Formatter
{
    public static string FormatWithMaterial(string text, string material) => new TextBuilder(text).ApplyMaterial(material).Build();

    public static string FormatSprite(SpriteName spriteName) => FormatWithSprite("", spriteName, Position.Prefix, false);

    public static string FormatWithSprite(string text, SpriteName spriteName, Position position, bool needSpace)
        => new TextBuilder(text).AddSprite(spriteName, position, needSpace).Build();

    public static string FormatWithNoBreak(string text) => new TextBuilder(text).ForbidBreaks().Build();

    public static string FormatWithSize(string text, int sizePercent) => new TextBuilder(text).SetSize(sizePercent).Build();

    public static string FormatWithColor(string text, Color color) => new TextBuilder(text).Color(color).Build();

    /// <summary>Colours letters that are already shown, both ends included, until the text changes.</summary>
    public static void SetTextColor(Text text, int charIndexFrom, int charIndexTo, Color color)
    {
        for (var i = charIndexFrom; i <= charIndexTo; i++)
            text.SetLetterColor(i, color);
    }
}

/// <summary>A name that tags in texts use.</summary>
public abstract class BaseProperty(string value)
{
    public string value { get; } = value;
}

public sealed class SpriteName(string value) : BaseProperty(value);

public sealed class GradientName(string value) : BaseProperty(value);

public sealed class StyleName(string value) : BaseProperty(value);

public static class GradientNames
{
    public static readonly GradientName RareCards = new("RareCardsGradient");
    public static readonly GradientName EpicCards = new("EpicCardsGradient");
}

public static class SpriteNames
{
    public static readonly SpriteName Soft = new("Soft");
    public static readonly SpriteName Hard = new("Hard");
    public static readonly SpriteName Locked = new("Locked");
    public static readonly SpriteName LockedBig = new("LockedBig");
    public static readonly SpriteName Rating = new("Rating");
}
