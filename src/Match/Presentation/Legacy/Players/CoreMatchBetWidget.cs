/*
 * Puts a coin beside an amount in shortened form; the text is empty until Fill is called, which
 * needs the built row.
 */
using Art.Theme;
using Orvex;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Players;

/// <summary>What the winner gets.</summary>
public sealed class CoreMatchBetWidget : KelvoBehavior
{
    private Text _betValue;

    public void Fill(long betAmount) => _betValue.text = Shortening.Perform(betAmount);

    protected override Node Build() => Row(Icon("coin", 48), Text("", CardNumber).As(out _betValue)).Spacing(Space.Snug).Fit();
}
