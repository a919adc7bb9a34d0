using Art.Icons;
using Art.Theme;
using Orvex;
using Ui.Templates;

namespace Client.ViewConfigs.Shop;

public sealed class ViewConfig
{
    public CurrencySectionViewConfig currencySectionViewConfig { get; } = new();
}

public sealed class CurrencySectionViewConfig
{
    public Gradient hardCurrencyItemCardGradient { get; } = new(Palette.violet.Lighter(14).ToColor(), Palette.violet.Lighter(24).ToColor());

    /// <summary>By the index of the pack.</summary>
    public Sprite[] hardCurrencyItems { get; } = [.. Enumerable.Range(1, 6).Select(size => Icons.Sprite($"gems {size}"))];
}
