using Art.Theme;
using Orvex;
using QuarnMobile.MathHelpers;
using SkiaSharp;
using TextFormatting;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>A small ribbon that says how many times something counts.</summary>
/// <param name="icon">Of what it counts, where nothing beside it says so.</param>
public abstract class MultiplierWidget(SKColor color, string? icon = null) : KelvoBehavior
{
    private Text _multiplierText;

    public void Fill(Multiplier multiplier)
        => _multiplierText.text = NumberHelpers.FormatWithSign(multiplier, TextFormatting.Sign.Multiply, Position.Prefix);

    protected override Node Build() => Ribbon(color, out _multiplierText, icon == null ? null : Icon(icon, 34));
}

public sealed class MatchTokensMultiplierWidget(string? icon) : MultiplierWidget(Palette.Of(Rarity.Epic), icon)
{
    public MatchTokensMultiplierWidget() : this(null) { }
}

public sealed class AccountProgressMultiplierWidget() : MultiplierWidget(Palette.azure);
