using System.Globalization;
using System.Text;
using Common.Localization;
using Orvex;
using QuarnMobile.Letterforge.Helpers;
using QuarnMobile.MathHelpers;
using SkiaSharp;

namespace TextFormatting;

/// <summary>Builds a text with tags. What wraps does so around all that was built before it.</summary>
public class TextBuilder(string text)
{
    private readonly StringBuilder _builder = new(text);

    public TextBuilder(long amount) : this(Shortening.Perform(amount)) { }

    public TextBuilder(int number) : this(Shortening.Perform(number)) { }

    public TextBuilder(float value) : this(Texts.Number(value.ToString(CultureInfo.InvariantCulture))) { }

    public TextBuilder(Multiplier value) : this(Texts.Number(value.ToString())) { }

    public string Build() => _builder.ToString();

    public TextBuilder Append(string text)
    {
        _builder.Append(text);
        return this;
    }

    public TextBuilder Append(int number) => Append(Shortening.Perform(number));

    public TextBuilder Append(long amount) => Append(Shortening.Perform(amount));

    public TextBuilder AddSign(Sign sign, Position position) => Add(GetSign(sign), position, "");

    public TextBuilder AddSprite(SpriteName spriteName, Position position, bool needSpace)
        => Add($"<sprite name={spriteName.value}>", position, needSpace ? " " : "");

    public TextBuilder ApplyMaterial(string material) => Wrap("material", "=" + material);

    public TextBuilder ForbidBreaks() => Wrap("nobr", "");

    public TextBuilder ApplyGradient(GradientName gradientName) => Wrap("gradient", "=" + gradientName.value);

    public TextBuilder SetSize(int sizePercent) => Wrap("size", $"={sizePercent}%");

    public TextBuilder ApplyStyle(StyleName styleName) => Wrap("style", "=" + styleName.value);

    public TextBuilder Color(Color color)
    {
        var bytes = (SKColor)color;
        return Wrap("color", $"=#{bytes.Red:X2}{bytes.Green:X2}{bytes.Blue:X2}");
    }

    private static string GetSign(Sign sign) => sign switch
    {
        Sign.Multiply => "x",
        Sign.Plus => "+",
        Sign.Percent => Texts.percentSign,
        Sign.Minus => "-",
        Sign.Slash => "/",
        _ => throw new ArgumentOutOfRangeException(nameof(sign)),
    };

    private TextBuilder Wrap(string tag, string value)
    {
        _builder.Insert(0, $"<{tag}{value}>").Append($"</{tag}>");
        return this;
    }

    private TextBuilder Add(string text, Position position, string space)
    {
        _ = position switch
        {
            Position.Prefix => _builder.Insert(0, text + space),
            Position.Postfix => _builder.Append(space).Append(text),
            _ => throw new ArgumentOutOfRangeException(nameof(position)),
        };
        return this;
    }
}
