using Art.Theme;
using Orvex;
using Quarn;
using Ui.Templates;

namespace Common.Core.Common.Ui;

/// <summary>What the widgets of this folder share.</summary>
public static class WidgetGrounds
{
    /// <summary>A surface that gets its colours from the server's configuration.</summary>
    public static Node Tinted(this Node node, out VertexGradient gradient, float corner = Corner.Row)
        => node.On(new Paper(corner, false)).As(out gradient);
}
