using Art.Theme;
using Client.Core.Forfeits;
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
            New(out _losses))
            .Spacing(Space.Cards).Align(Anchor.TopLeft).Flex().As(out _clubMatchContent),
        Text("ForfeitVipBrawl", Message).As(out _vipBrawlContent),
        Text("ForfeitWinStreak", Message).As(out _winStreakContent),
        ForfeitParts.Choice(out _forfeitClickRegistrator));
}
