using System.Numerics;

namespace Orvex;

/// <summary>A thin handle on an object of a template while it is being built. Nothing runs on the object before the whole tree stands.</summary>
public sealed class Node
{
    private readonly Node?[] _parts = [];

    public Node(string name) => sceneObject = SceneObject.Dormant(name);

    public Node(SceneObject sceneObject) => this.sceneObject = sceneObject;

    /// <summary>Several nodes that are added to their parent one after another.</summary>
    internal Node(Node?[] parts)
    {
        _parts = parts;
        sceneObject = null!;
    }

    public SceneObject sceneObject { get; }
    public RectTransform rect => sceneObject.rect;

    /// <summary>Of this object and all below it.</summary>
    public float alpha
    {
        get => sceneObject.GetComponent<CanvasGroup>()?.alpha ?? 1;
        set => sceneObject.GetOrAdd<CanvasGroup>().alpha = value;
    }

    /// <summary>Nodes that are null are left out, so a part may hang on a condition.</summary>
    public Node Add(params Node?[] children)
    {
        foreach (var child in children)
        {
            if (child == null)
                continue;
            if (child.sceneObject == null)
            {
                Add(child._parts);
                continue;
            }
            child.rect.SetParent(rect, false);
            child.sceneObject.Wake();
        }
        return this;
    }

    /// <summary>Binds by the type of the field: the object, its rect, or a component on it, which is added where it is missing.</summary>
    public Node As<T>(out T field) where T : class
    {
        field = typeof(T) == typeof(SceneObject) ? (T)(object)sceneObject
            : sceneObject.GetComponent<T>() ?? (T)(object)sceneObject.AddComponent(typeof(T));
        return this;
    }

    public Node As(out Node field) => field = this;

    /// <summary>Sets up a component, which is added where it is missing.</summary>
    public Node With<T>(Action<T>? setUp = null) where T : Component, new()
    {
        var component = sceneObject.GetOrAdd<T>();
        setUp?.Invoke(component);
        return this;
    }

    public Node Style(params Action<Node>[] styles)
    {
        foreach (var style in styles)
            style(this);
        return this;
    }

    public Node Name(string name)
    {
        sceneObject.name = name;
        return this;
    }

    public Node Active(bool active)
    {
        sceneObject.SetActive(active);
        return this;
    }

    public Node Alpha(float value)
    {
        alpha = value;
        return this;
    }

    /// <summary>A fixed size, also within a row, column or other layout.</summary>
    public Node Size(float width, float height) => Width(width).Height(height);

    public Node Width(float width)
    {
        rect.SetSize(RectAxis.Horizontal, width);
        return With<LayoutElement>(element =>
        {
            element.preferredWidth = width;
            element.flexibleWidth ??= 0;
        });
    }

    public Node Height(float height)
    {
        rect.SetSize(RectAxis.Vertical, height);
        return With<LayoutElement>(element =>
        {
            element.preferredHeight = height;
            element.flexibleHeight ??= 0;
        });
    }

    /// <summary>Takes a share of the room that the others in a row or column leave.</summary>
    public Node Flex(float horizontal = 1, float vertical = 0) => With<LayoutElement>(element =>
    {
        element.flexibleWidth = horizontal;
        element.flexibleHeight = vertical;
    });

    /// <summary>
    /// Stands at this corner, edge or middle of its parent, moved by x and y; not moved by a layout.
    /// Texts, rows and columns are as large as their content unless they have a size.
    /// </summary>
    public Node At(Anchor anchor, float x = 0, float y = 0)
    {
        if (sceneObject.GetComponent<ILayoutElement>() != null)
            sceneObject.GetOrAdd<ContentFitter>();
        rect.anchorMin = rect.anchorMax = rect.pivot = anchor.ToVector();
        rect.anchoredPosition = new Vector2(x, y);
        return With<LayoutElement>(element => element.ignoreLayout = true);
    }

    /// <summary>Held by any point or stretch of the parent, from 0, 0 at its bottom left to 1, 1.</summary>
    public Node Anchor(float minX, float minY, float maxX, float maxY)
    {
        rect.anchorMin = new Vector2(minX, minY);
        rect.anchorMax = new Vector2(maxX, maxY);
        return this;
    }

    public Node Pivot(float x, float y)
    {
        rect.pivot = new Vector2(x, y);
        return this;
    }

    /// <summary>Fills its parent, less the margins; not moved by a layout.</summary>
    public Node Fill(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        rect.Stretch(left, bottom, right, top);
        return With<LayoutElement>(element => element.ignoreLayout = true);
    }

    public Node Fill(float margin) => Fill(margin, margin, margin, margin);

    public Node Scale(float scale)
    {
        rect.localScale = new Vector3(scale, scale, 1);
        return this;
    }

    /// <summary>In degrees, against the clock.</summary>
    public Node Turn(float degrees)
    {
        rect.localEulerAngles = new Vector3(0, 0, degrees);
        return this;
    }

    public Node Padding(float all) => Padding(new Padding(all));

    public Node Padding(float horizontal, float vertical) => Padding(new Padding(horizontal, vertical));

    public Node Padding(float left, float top, float right, float bottom)
        => Padding(new Padding(left, right, top, bottom));

    /// <summary>Room between the children of a row, column or grid.</summary>
    public Node Spacing(float spacing)
    {
        if (group is GridLayout grid)
            grid.spacing = new Vector2(spacing);
        else
            ((LineLayout)group).spacing = spacing;
        return this;
    }

    /// <summary>Where the children stand when a row, column or grid has room left over.</summary>
    public Node Align(Anchor alignment)
    {
        group.alignment = alignment;
        return this;
    }

    /// <summary>Children fill their row or column across the line.</summary>
    public Node Stretch()
    {
        ((LineLayout)group).stretches = true;
        return this;
    }

    /// <summary>As large as its content.</summary>
    public Node Fit(bool width = true, bool height = true) => With<ContentFitter>(fitter =>
    {
        fitter.fitsWidth = width;
        fitter.fitsHeight = height;
    });

    private LayoutGroup group => sceneObject.GetComponent<LayoutGroup>()
        ?? throw new InvalidOperationException($"{sceneObject.name} is no row, column or grid");

    private Node Padding(Padding padding)
    {
        group.padding = padding;
        return this;
    }
}
