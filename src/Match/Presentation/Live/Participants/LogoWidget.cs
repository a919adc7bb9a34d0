using Common.Core.Hud;
using Orvex;

namespace Common.Core.Pool8.UI;

/// <summary>The logo of the event that the match belongs to.</summary>
public sealed class LogoWidget : KelvoBehavior
{
    private Image _image;

    public void Fill(Sprite logo) => _image.sprite = logo;

    protected override Node Build() => HudParts.EventLogo(out _image);
}
