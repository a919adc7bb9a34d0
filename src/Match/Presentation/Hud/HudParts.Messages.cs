using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    private const float NoticeHeight = 44;
    private const float PromptHeight = 72;
    private const float PromptRise = 230;

    /// <summary>A line of news below the table.</summary>
    public static Node Notice(params Node?[] content) => Row(content).On(new MatchWell(NoticeHeight / 2))
        .Padding(Space.Cards, 0).Spacing(Space.Small).At(Anchor.Center).Fit(true, false).Height(NoticeHeight);

    /// <summary>Takes the place of a notice where the match waits for the player: large, on the cloth, clear of all pockets.</summary>
    public static Node Prompt(string key) => Notice(Parts.Text(key, Parts.Strong with { size = 34 }))
        .On(new MatchWell(PromptHeight / 2)).Padding(Space.Margin, 0).Height(PromptHeight).At(Anchor.Center, 0, PromptRise).Style(Untouchable);

    /// <summary>The words of a message, so that beside them the table can be used already.</summary>
    public static Node MessageTouchArea() => Parts.Clickable(Box().With<TouchArea>()).Size(900, 180).Name("Skip");
}
