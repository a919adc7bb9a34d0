/*
 * Adds the rim, if any, and then the badge to the base avatar's node, keeping the badge's object
 * for RefreshAvatar to switch.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.AvatarWidget;

partial class AvatarWithBadgeWidget
{
    /// <summary>Lies over the picture and under the badge.</summary>
    public Node? rim { private get; init; }

    protected override Node Build() => base.Build().Add(
        rim,
        Box(Parts.Icon("friends", 0).Anchor(.13f, .13f, .87f, .87f)).On(new Badge(Palette.azure)).Size(0, 0).Anchor(0, .02f, .27f, .29f).As(out _badgeGo));
}
