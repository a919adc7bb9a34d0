using System.Text;
using Common.Core.Configuration;
using Common.Localization;
using Orvex;
using TextFormatting;

namespace Currencies;

/// <summary>Writes numbers and prices into the texts of a match.</summary>
public static class Helpers
{
    public static void SetText(Text text, long value) => text.text = value.ToString();

    public static void SetText(Text text, Currency price)
    {
        using var handle = StringBuilderPool.Get(out var builder);
        text.text = AppendPrice(builder, price).ToString();
    }

    public static StringBuilder AppendPrice(StringBuilder builder, Currency price)
    {
        var configuration = CoreConfigurationStaticContainer.instance;
        return price.amount == 0
            ? builder.Append(Texts.Get(configuration.currenciesConfig.freePriceLocalizationKey))
            : builder.Append(price.GetLetterforgeSprite(configuration)).Append(' ').Append(NumberHelpers.FormatWithSpaceSeparator(price.amount));
    }
}
