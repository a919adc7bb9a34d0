using Common.Core.Hud;
using Orvex;

namespace Client.Core.Players;

/// <summary>The logo of the event that the match belongs to. The game never fills it, as the events' matches are live.</summary>
public sealed class WinStreakMatchHeaderWidget : KelvoBehavior
{
    private Image _logo;

    public void Fill(Sprite logo) => _logo.sprite = logo;

    protected override Node Build() => HudParts.EventLogo(out _logo);
}
