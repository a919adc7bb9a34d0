/*
 * Ties a widget's place on the screen to the kind of tool tip it opens. A template calls
 * WithToolTip on a node and gets back the same node for further chaining, and the setup through
 * the out argument. The setup's type parameter names the content class, and its prefab is what
 * ToolTipWidget.SetContent later instantiates. The derived records add the text keys or the icon
 * from which a caller can make the context.
 */
using Client.Ui.ToolTips.Content;
using Orvex;

namespace Client.Ui.ToolTips;

/// <summary>What a widget knows of its tool tip: where it points, to which side, and with which content.</summary>
public record ToolTipSetup<T>(RectTransform origin, Direction direction) where T : BaseToolTipContent, new()
{
    /// <summary>
    /// Made on first read and then kept, so repeated reads of one setup give the same object. Each
    /// separately constructed setup makes its own.
    /// </summary>
    public T prefab => field ??= CreatePrefab();

    private static T CreatePrefab()
    {
        Nodes.Original(out T original);
        return original;
    }
}

public sealed record UntitledToolTipSetup(RectTransform origin, Direction direction, string textKey)
    : ToolTipSetup<UntitledToolTipContent>(origin, direction);

public sealed record TitledToolTipSetup(RectTransform origin, Direction direction, string titleKey, string bodyKey)
    : ToolTipSetup<TitledToolTipContent>(origin, direction);

public sealed record TitledToolTipWithIconSetup(RectTransform origin, Direction direction, Sprite icon, string titleKey, string bodyKey)
    : ToolTipSetup<TitledToolTipWithIconContent>(origin, direction);

public sealed record GoodToolTipSetup(RectTransform origin, Direction direction) : ToolTipSetup<GoodToolTipContent>(origin, direction);

public sealed record TitledToolTipGoodsSetup(RectTransform origin, Direction direction, string titleKey)
    : ToolTipSetup<TitledToolTipGoodsContent>(origin, direction);

/// <summary>For templates: the tool tip points at the node.</summary>
public static class ToolTipSetups
{
    /// <summary>
    /// The overload follows from the strings given: one key makes an untitled tool tip, two make a
    /// titled one.
    /// </summary>
    public static Node WithToolTip(this Node node, Direction direction, string textKey, out UntitledToolTipSetup setup)
    {
        setup = new(node.rect, direction, textKey);
        return node;
    }

    public static Node WithToolTip(this Node node, Direction direction, string titleKey, string bodyKey, out TitledToolTipSetup setup)
    {
        setup = new(node.rect, direction, titleKey, bodyKey);
        return node;
    }

    /// <summary>
    /// No keys here: T comes from the type of the out variable, and the result is a plain
    /// ToolTipSetup&lt;T&gt;, not one of the derived records.
    /// </summary>
    public static Node WithToolTip<T>(this Node node, Direction direction, out ToolTipSetup<T> setup) where T : BaseToolTipContent, new()
    {
        setup = new(node.rect, direction);
        return node;
    }
}
