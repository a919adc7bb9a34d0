using Common.Core.Hud;
using Orvex;
using TextFormatting;

namespace Client.Core.Players;

/// <summary>What the winner gets.</summary>
public sealed class CoreMatchBetWidget : KelvoBehavior
{
    private Text _betValue;

    public void Fill(long betAmount) => _betValue.text = Shortening.Perform(betAmount);

    protected override Node Build() => HudParts.Stake(out _betValue);
}
