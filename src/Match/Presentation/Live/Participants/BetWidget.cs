/*
 * Shows an amount in shortened form; HeaderWidget fills it with the reward of a club match.
 */
using Common.Core.Hud;
using Orvex;
using TextFormatting;

namespace Common.Core.Pool8.UI;

/// <summary>What the winner gets.</summary>
public sealed class BetWidget : KelvoBehavior
{
    private Text _betValue;

    public void Fill(long amount) => _betValue.text = Shortening.Perform(amount);

    protected override Node Build() => HudParts.Stake(out _betValue);
}
