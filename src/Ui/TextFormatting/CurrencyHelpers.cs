using QuarnMobile.Letterforge.Helpers;

namespace TextFormatting;

/// <summary>Prices with the icon of their currency.</summary>
public static class CurrencyHelpers
{
    public static string FormatPrice(Currency currency, Position position, string price) => AddCurrency(currency, position, new TextBuilder(price));

    public static string FormatPrice(Currency currency, Position position, long price) => AddCurrency(currency, position, new TextBuilder(price));

    public static string AddCurrency(Currency currency, Position position, TextBuilder builder)
        => builder.AddSprite(GetSprite(currency), position, true).Build();

    private static SpriteName GetSprite(Currency currency) => currency switch
    {
        Currency.Hard => SpriteNames.Hard,
        Currency.Soft => SpriteNames.Soft,
        _ => throw new ArgumentOutOfRangeException(nameof(currency)),
    };
}

public enum Currency
{
    Soft,
    Hard,
}

public enum Position
{
    Prefix,
    Postfix,
}

public enum Sign
{
    Multiply,
    Plus,
    Percent,
    Minus,
    Slash,
}
