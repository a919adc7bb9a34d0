using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.AvatarWidget;

partial class AvatarWithBadgeWidget
{
    protected override Node Build() => base.Build().Add(
        Stack(Parts.Icon("friends", 28)).On(new Badge(Palette.azure)).Size(38, 38).At(Anchor.BottomLeft).As(out _badgeGo));
}
