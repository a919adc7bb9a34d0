/*
 * Lays out one fixed sheet of cards, which the look test renders and compares with a kept picture.
 * Build only nests nodes and keeps no reference to them, so there is nothing to fill in
 * afterwards.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;
using static Ui.Tests.Templates.Samples.SampleWidgets;

namespace Ui.Tests.Templates.Samples;

/// <summary>Cards of all kinds.</summary>
public sealed class SampleCards : KelvoBehavior
{
    /// <summary>
    /// The ribbon is added to the finished card, because further arguments of Good would land in
    /// the column of words at its foot. The fixed widths come to 5 × 260 = 1300 in the upper row
    /// and 190 + 190 + 300 + 800 = 1480 in the lower, before gaps and margins. The middle list row
    /// alone is styled as Paper, so both looks stand side by side.
    /// </summary>
    protected override Node Build() => Box(
        Column(
            Row(
                Good(Rarity.Beginner, Icon("cue oak", 150), Text("Oak", CardNumber), Text("Beginner", Small)),
                Good(Rarity.Common, Icon("box honey", 150), Text("×4", CardNumber), Text("Common", Small)),
                Good(Rarity.Rare, Icon("chest azure", 150), Text("×2", CardNumber), Text("Rare", Small)),
                Good(Rarity.Epic, Icon("cue plum", 150), Text("Comet", CardNumber), Text("Epic", Small)).Add(Ribbon(Palette.coral, "New")),
                Good(Rarity.Premium, Icon("crown", 150), Text("Crown", CardNumber), Text("Premium", Small)))
            .Spacing(Space.Row),
            Row(
                Panel(Icon("gem", 128), Text("20", RowNumber)).Size(190, 300),
                Card(Icon("ticket", 128), Text("×2", RowNumber), SmallButton(Receive, "Claim")).Size(190, 300),
                Poster(Palette.season, Text("Season 7", Small), Text("Night Market", PosterHeading)).Size(300, 260),
                Column(
                    ListRow(Text("3", RowNumber), Text("Ottoline", Strong), Spacer(), Amount("trophy", "1 302", RowNumber)),
                    ListRow(Text("4", RowNumber), Text("Marlowe", Strong), Spacer(), Amount("trophy", "1 286", RowNumber)).Style(Paper),
                    ListRow(Text("5", RowNumber), Text("Bao", Strong), Spacer(), Amount("trophy", "1 251", RowNumber)))
                .Spacing(Space.Small).Stretch().Width(800))
            .Spacing(Space.Cards))
        .Spacing(Space.Margin).Align(Anchor.TopLeft).Fill(Space.Margin)).Fill().On(new Room());
}
