using Art.Theme;
using Orvex;
using QuarnMobile.MathHelpers;
using SkiaSharp;
using TextFormatting;
using static Ui.Templates.Parts;

namespace Client.Ui.Seasons;

/// <summary>A small ribbon that says how many times something counts.</summary>
public abstract class MultiplierWidget(SKColor color) : KelvoBehavior
{
    private Text _multiplierText;

    public void Fill(Multiplier multiplier)
        => _multiplierText.text = NumberHelpers.FormatWithSign(multiplier, TextFormatting.Sign.Multiply, Position.Prefix);

    protected override Node Build() => Ribbon(color, out _multiplierText);
}

public sealed class MatchTokensMultiplierWidget() : MultiplierWidget(Palette.Of(Rarity.Epic));

public sealed class AccountProgressMultiplierWidget() : MultiplierWidget(Palette.azure);
