using Orvex;
using static Orvex.Nodes;

namespace Client.Core.Players;

/// <summary>The logo of the event that the match belongs to.</summary>
public sealed class WinStreakMatchHeaderWidget : KelvoBehavior
{
    private Image _logo;

    public void Fill(Sprite logo) => _logo.sprite = logo;

    protected override Node Build() => Box().Size(240, 72).With<Image>(logo => logo.keepsAspect = true).As(out _logo);
}
