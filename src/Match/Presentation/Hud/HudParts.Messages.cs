using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    private const float NoticeHeight = 44;

    /// <summary>A line of news below the table.</summary>
    public static Node Notice(params Node?[] content) => Row(content).On(new MatchWell(NoticeHeight / 2))
        .Padding(Space.Cards, 0).Spacing(Space.Small).At(Anchor.Center).Fit(true, false).Height(NoticeHeight);

    /// <summary>The words of a message, so that beside them the table can be used already.</summary>
    public static Node MessageTouchArea() => Box().Size(900, 180).Name("Skip").With<TouchArea>();
}
