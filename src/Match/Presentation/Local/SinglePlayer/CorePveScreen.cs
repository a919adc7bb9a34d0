using Art.Table;
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.SinglePlayer;

/// <summary>A level: how many balls are down, and how many shots it took. It belongs to <see cref="Modes.BilliardPve"/>, which the game doesn't open.</summary>
[Original("Prefabs/Menus/Screens/CorePveScreen")]
public sealed class CorePveScreen : TableScreen
{
    protected override Action showSettings => BilliardUi.ShowPveSettings;

    protected override Node BuildAround() =>
        Row(
            Count(Image(new BallIcon(1).ToSprite()).Size(48, 48), "PveBalls", New(out PveProgressUi _)),
            Count(Icon("cue", 56), "PveShots", New(out PveShotsUi _)))
        .Spacing(Space.Wide).Fit().Anchor(.5f, 1, .5f, 1).Style(counts => counts.rect.anchoredPosition = new(0, -74));

    private static Node Count(Node picture, string key, Node count) => Row(picture, Text(key, Strong), count).Spacing(Space.Row);
}
