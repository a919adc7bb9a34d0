using System.Numerics;

namespace Orvex;

/// The building blocks of templates; meant for `using static Orvex.Nodes`.
public static class Nodes
{
    /// Its children stand where their anchors hold them.
    public static Node Box(params Node?[] children) => new Node("Box").Add(children);

    public static Node Row(params Node?[] children) => new Node("Row").With<RowLayout>().Add(children);

    public static Node Column(params Node?[] children) => new Node("Column").With<ColumnLayout>().Add(children);

    /// With 0 columns it takes as many as fit its width.
    public static Node Grid(float cellWidth, float cellHeight, int columns = 0, params Node?[] children)
        => new Node("Grid").With<GridLayout>(grid =>
        {
            grid.cellSize = new Vector2(cellWidth, cellHeight);
            grid.columns = columns;
        }).Add(children);

    /// Takes the room that is left in a row or column.
    public static Node Spacer() => new Node("Spacer").Flex(1, 1);

    public static Node Group(params Node?[] parts) => new(parts);

    /// A widget, built from its own template.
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

    /// A dormant widget to make copies of with `Instantiate`; it is no part of the tree.
    public static void Original<T>(out T field) where T : KelvoBehavior, new()
        => field = Originals.Build(static () => new T());

    public static void Original<T>(Func<T> make, out T field) where T : KelvoBehavior
        => field = Originals.Build(make);

    /// The same for a piece of a template that has no class of its own.
    public static void Original<T>(Func<Node> build, out T field) where T : Component, new()
        => field = Originals.Build<T>(build);
}
