using Art.Theme;
using Client.Ui.Views.Pve.Episodes;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve;

/// <summary>An episode's host in front of the landscape, with room for a few words at the right.</summary>
public sealed class HostStage : KelvoBehavior
{
    /// <summary>From the middle of the window to that of the host.</summary>
    public const float Left = -420;

    private const float HostSize = 900;

    private Image _background;
    private Image _host;

    /// <summary>They leave the sky free, where the landscapes have their sights.</summary>
    public static Node Words(string titleKey, string textKey, Node buttons)
        => Column(Text(titleKey, DialogTitle), Text(textKey, Message).Style(Centered).Width(640), buttons)
            .Style(Paper).Padding(Space.Margin).Spacing(Space.Padding).Fit().At(Anchor.Center, 400, -120);

    public void Fill(EpisodeView episode) => (_host.sprite, _background.sprite) = (episode.character, episode.background);

    /// <param name="height">From 0, below the window, to 1.</param>
    public void Raise(float height) => _host.rect.anchoredPosition = new(Left, (height - 1) * HostSize);

    protected override Node Build() => Box(
        Box().Fill().As(out _background),
        Stack(Rays(.35f)).At(Anchor.Bottom, Left, HostSize / 2).Size(0, 0),
        Box().At(Anchor.Bottom, Left).Size(HostSize, HostSize).As(out _host));
}
