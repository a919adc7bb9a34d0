using System.Numerics;

namespace Orvex;

/// <summary>The building blocks of templates; meant for `using static Orvex.Nodes`.</summary>
public static class Nodes
{
    /// <summary>Its children stand where their anchors hold them.</summary>
    public static Node Box(params Node?[] children) => new Node("Box").Add(children);

    public static Node Row(params Node?[] children) => new Node("Row").With<RowLayout>().Add(children);

    public static Node Column(params Node?[] children) => new Node("Column").With<ColumnLayout>().Add(children);

    /// <summary>Its children lie over each other, the last on top, and it asks for the room of the largest.</summary>
    public static Node Stack(params Node?[] children) => new Node("Stack").With<StackLayout>().Add(children);

    /// <summary>With 0 columns it takes as many as fit its width.</summary>
    public static Node Grid(float cellWidth, float cellHeight, int columns = 0, params Node?[] children)
        => new Node("Grid").With<GridLayout>(grid =>
        {
            grid.cellSize = new Vector2(cellWidth, cellHeight);
            grid.columns = columns;
        }).Add(children);

    public static Node Text(string text, float size = 24, Color? color = null) => new Node("Text").With<Text>(label =>
    {
        label.text = text;
        label.fontSize = size;
        label.color = color ?? Color.White;
    });

    /// <summary>As large as its sprite until it is given another size.</summary>
    public static Node Image(Sprite sprite, Color? color = null) => new Node("Image").With<Image>(image =>
    {
        image.sprite = sprite;
        image.color = color ?? Color.White;
        image.SetNativeSize();
    });

    /// <summary>Takes the room that is left in a row or column.</summary>
    public static Node Spacer() => new Node("Spacer").Flex(1, 1);

    /// <summary>Shows a part of its content, which is as long as it needs to be and is moved by dragging.</summary>
    public static Node Scroll(RectAxis axis, Node content, out ScrollView view)
    {
        var isVertical = axis == RectAxis.Vertical;
        var node = new Node("Scroll").With<TouchArea>().With<Mask>().As(out view).Add(content);
        view.content = content.rect;
        view.vertical = isVertical;
        view.horizontal = !isVertical;
        content.Anchor(0, isVertical ? 1 : 0, isVertical ? 1 : 0, 1).Pivot(isVertical ? .5f : 0, isVertical ? 1 : .5f)
            .Fit(!isVertical, isVertical);
        return node;
    }

    public static Node Group(params Node?[] parts) => new(parts);

    /// <summary>A widget, built from its own template.</summary>
    public static Node New<T>(out T widget) where T : KelvoBehavior, new() => New(static () => new T(), out widget);

    public static Node New<T>(Func<T> make, out T widget) where T : KelvoBehavior
    {
        widget = Originals.Build(make);
        return new Node(widget.sceneObject);
    }

    public static Node Many<T>(int count, out T[] widgets) where T : KelvoBehavior, new()
        => Many(count, static _ => new T(), out widgets);

    public static Node Many<T>(int count, Func<int, T> make, out T[] widgets) where T : KelvoBehavior
    {
        widgets = new T[count];
        var nodes = new Node[count];
        for (var i = 0; i < count; i++)
        {
            var index = i;
            nodes[i] = New(() => make(index), out widgets[i]);
        }
        return Group(nodes);
    }

    /// <summary>A dormant widget to make copies of with `Instantiate`; it is no part of the tree.</summary>
    public static void Original<T>(out T field) where T : KelvoBehavior, new()
        => field = Originals.Build(static () => new T());

    public static void Original<T>(Func<T> make, out T field) where T : KelvoBehavior
        => field = Originals.Build(make);

    /// <summary>The same for a piece of a template that has no class of its own.</summary>
    public static void Original<T>(Func<Node> build, out T field) where T : Component, new()
        => field = Originals.Build<T>(build);
}
