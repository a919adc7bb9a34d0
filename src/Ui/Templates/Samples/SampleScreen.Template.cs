using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Templates.Samples;

partial class SampleScreen
{
    protected override Node Build() =>
        Screen("Shop", out _backClick,
            Row(Counter("coin", out _coinsText, out _moreCoinsClick), Counter("gem", out _gemsText, out _moreGemsClick))
                .Spacing(Space.Row).At(Anchor.TopRight, 0, 100),
            Column(
                TabBar(
                    Tab("gem", "Currency", out _currencyTab),
                    Tab("cue", "Cues", out _cuesTab).Add(Badge(out _newCuesText)),
                    Tab("chest", "Chests", out _chestsTab)).As(out _tabs),
                Row(
                    Poster(Palette.season,
                        Text("First purchase gift", Small),
                        Text("Violet Hour", Title),
                        Icon("cue plum", 320),
                        Text("Yours with any gem pack", Strong)).Align(Anchor.Center).Width(396),
                    Grid(457, 390, 3,
                        Pack("gems 1", "80", "$0.99"), Pack("gems 2", "500", "$4.99").Add(Ribbon(Palette.coral, "+30%")),
                        Pack("gems 3", "1 200", "$9.99"), Pack("gems 4", "2 500", "$19.99"),
                        Pack("gems 5", "6 500", "$49.99"), Pack("gems 6", "14 000", "$99.99")).Spacing(Space.Cards).Align(Anchor.TopLeft))
                .Stretch().Spacing(Space.Cards).Flex(1, 1))
            .Align(Anchor.TopLeft).Spacing(Space.Cards).Fill());

    private static Node Pack(string icon, string amount, string price) =>
        Card(
            Stack(Icon(icon, 210)).On(new PictureField(Palette.violet.Lighter(12), false)).Flex(1, 1),
            Amount("gem", amount, CardNumber),
            Button(Pay, price).Flex()).Padding(Space.Snug).Spacing(Space.Small);
}
