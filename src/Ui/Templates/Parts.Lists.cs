using Art.Theme;
using Common.Ui.StencilHole;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using QuarnMobile.Ui.StencilHole;
using QuarnMobile.Ui.Widgets.SelfPositionActualize;

namespace Ui.Templates;

using static Nodes;

partial class Parts
{
    /// <summary>
    /// A list of any length: its entries become widgets of a <see cref="WidgetPool{T}"/> at the pool root while they are seen,
    /// which a <see cref="ScrollContentActivator"/> sees to. Their template needs a fixed length along the list.
    /// </summary>
    /// <param name="content">A row, column or grid without children.</param>
    public static Node PooledList(RectAxis axis, Node content, out ScrollView view, out ContentRoot contentRoot, out RectTransform poolRoot)
        => Scroll(axis, content.As(out contentRoot), out view).Add(Box().Fill().As(out poolRoot));

    /// <summary>A text with room for values, which `text.Format(...)` fills in.</summary>
    public static Node Pattern(string key, TextStyle style, out TextLocalization text)
    {
        var node = Text(key, style).As(out text);
        text.SetUp(key, false);
        return node;
    }

    /// <summary>An original for the holes of a <see cref="CurtainOverlayWidget"/>; it takes the size of what it follows.</summary>
    public static Node Hole() => Box().With<HoleShape>().With<GraphicStencilController>().With<PreparableSelfPositionActualizeWidget>(
        follower => follower.mode = BaseSelfPositionActualizeWidget.Mode.RectTransform);
}
