using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    private const float NoticeHeight = 44;

    /// <summary>As high as the plates beside it, so that nothing looks out from under it.</summary>
    private const float PromptHeight = 2 * (HeaderMiddle - PlatesTop);

    /// <summary>A line of news below the table.</summary>
    public static Node Notice(params Node?[] content) => Row(content).On(new MatchWell(NoticeHeight / 2))
        .Padding(Space.Cards, 0).Spacing(Space.Small).At(Anchor.Center).Fit(true, false).Height(NoticeHeight);

    /// <summary>A notice for which the match waits. It is large and lies over the stake, so that the whole table is free to choose from.</summary>
    public static Node Prompt(string key) => Notice(Parts.Text(key, Parts.Strong with { size = 30 }))
        .On(new MatchWell(Corner.Row)).Padding(Space.Cards, 0).Height(PromptHeight).At(Anchor.Center, 0, SmallMessageTop - HeaderMiddle).Style(Untouchable);
}
