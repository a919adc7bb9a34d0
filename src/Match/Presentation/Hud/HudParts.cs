using Art.Table.Hud;
using Art.Theme;
using Orvex;
using Ui.Templates;

namespace Common.Core.Hud;

/// <summary>What the match's screen is made of, beside the parts of all menus.</summary>
public static partial class HudParts
{
    /// <summary>Of the table's middle, from the lower edge of the window.</summary>
    public const float TableMiddle = .46f;

    /// <summary>Of one-line notices, from the upper edge of the reference window.</summary>
    public const float SmallMessageTop = 1050;

    /// <summary>
    /// All that stands around the table moves up and down with it. Within this frame, which is as wide as the window, places
    /// count as in a window of the reference size.
    /// </summary>
    public static Node AroundTable(params Node?[] content) => Nodes.Box(content).Name("Around the table")
        .Anchor(0, TableMiddle, 1, TableMiddle).Pivot(.5f, TableMiddle).Style(frame => frame.rect.sizeDelta = new(0, Canvas.ReferenceSize.Y));

    /// <summary>`.As(out _click)` binds the latch of its clicks.</summary>
    public static Node Button(MatchButton look, float size) => Parts.Clickable(Nodes.Box()).Size(size, size)
        .With<MatchButtonPicture>(picture => picture.look = look);

    /// <summary>Explains a thing on the screen.</summary>
    /// <param name="key">Of the text.</param>
    /// <param name="pointer">Where it points, in parts of its width.</param>
    /// <param name="isBelow">The thing that it points to is above it.</param>
    public static Node Hint(string key, float pointer = .5f, bool isBelow = true) => Nodes.Row(Parts.Text(key, Parts.Strong))
        .On(new ToolTip(pointer, isBelow), true).Padding(Space.Cards, Space.Snug).Fit().With<Popping>().Style(Untouchable);

    /// <summary>Pointers pass through it.</summary>
    public static void Untouchable(Node node) => node.sceneObject.GetComponent<Graphic>()!.raycastTarget = false;
}
