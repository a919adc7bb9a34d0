using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/ForfeitConfirmMenu")]
partial class ForfeitConfirmMenu
{
    private const float Width = 760;

    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Text("ForfeitTitle", DialogTitle),
        Column(
            Text("ForfeitClubMatch", Message),
            Row(Text("", CardNumber).As(out _loseSoftAmount), Text("", CardNumber).As(out _loseClubPointsAmount))
                .Style(Well).Padding(Space.Cards, Space.Row).Spacing(Space.Margin).Flex())
            .Spacing(Space.Cards).Align(Anchor.TopLeft).Flex().As(out _clubMatchContent),
        Text("ForfeitVipBrawl", Message).As(out _vipBrawlContent),
        Text("ForfeitWinStreak", Message).As(out _winStreakContent),
        Buttons(Button(Danger, "Forfeit").As(out _forfeitClickRegistrator)));
}
