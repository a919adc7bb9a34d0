using Art.Table;
using Art.Theme;
using Orvex;
using static Orvex.Nodes;

/// What the player sees until the game has its first menu.
internal sealed class StartScreen : KelvoBehavior
{
    protected override Node Build() =>
        Box(
            Image(new Room(Palette.room).ToSprite()).Fill(),
            Column(
                Image(new BallIcon(8).ToSprite()).Size(160, 160),
                Text("Lamplight", 96, Color.Hex(0xFFF6E4)).With<Text>(title => title.font = Font.Get("OpenSans-ExtraBold")))
            .Spacing(24).Align(Anchor.Center).Fit())
        .Fill();
}
