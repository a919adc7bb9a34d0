using Art.Theme;
using Orvex;
using Quarn;
using Ui.Templates;

namespace Common.Core.Common.Ui;

/// <summary>What the widgets of this folder share.</summary>
internal static class WidgetGrounds
{
    private const float NoticeHeight = 44;

    /// <summary>A surface that gets its colours from the server's configuration.</summary>
    public static Node Tinted(this Node node, out VertexGradient gradient, float corner = Corner.Row)
        => node.On(new Paper(corner, false)).As(out gradient);

    /// <summary>A line of news below the table.</summary>
    public static Node Notice(params Node?[] content) => Nodes.Row(content).On(new MatchWell(NoticeHeight / 2))
        .Padding(NoticeHeight / 2, 0).Spacing(Space.Small).Fit(true, false).Height(NoticeHeight);
}
