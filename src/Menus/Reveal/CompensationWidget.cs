/*
 * Shows the coins or gems given in place of a good, as an icon and a number under a reason text.
 * Fill picks the icon and sets the counter up to run from 0 to the amount; it does not start the
 * count, which is left to the caller through the counter property.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.MatchShows;
using Common.Core.Common.Ui.Utilities;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

/// <summary>What the player gets for a duplicate, counted up from nothing.</summary>
public sealed class CompensationWidget(string reasonKey) : KelvoBehavior
{
    private Image _currencyIcon;
    private SimpleCounterAnimationWidget _simpleCounterAnimationWidget;

    public BaseCounterAnimationWidget counter => _simpleCounterAnimationWidget;

    public void Fill(AppliedCompensation compensation)
    {
        // The amount is the difference between two balances: from 250 to 300 coins gives 50. A
        // good of another type throws and carries itself in the exception's data.
        var (icon, value) = compensation.appliedGood switch
        {
            SoftCurrencyAppliedGood good => ("coin", good.newAmount - good.previousAmount),
            HardCurrencyAppliedGood good => ("gem", good.newAmount - good.previousAmount),
            var good => throw new NotSupportedException("Unsupported good") { Data = { ["Good"] = good } },
        };
        _currencyIcon.sprite = Icons.Sprite(icon);
        counter.PrepareAnimation(0, value);
    }

    /// <summary>
    /// The formatter puts a plus sign in front, so 50 reads as +50.
    /// </summary>
    protected override Node Build() => Card(
            Text(reasonKey, Body).Style(Centered),
            Row(
                Icon("coin", 56).As(out _currencyIcon),
                MatchShowParts.Count(Number, out _simpleCounterAnimationWidget, static amount => NumberHelpers.FormatWithSign(amount, TextFormatting.Sign.Plus, Position.Prefix)))
                .Spacing(Space.Tiny))
        .Stretch().Padding(Space.Row).Spacing(Space.Tiny);
}
