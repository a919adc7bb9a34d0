using System.Diagnostics.CodeAnalysis;

namespace Orvex;

/// <summary>The children of a group that it has to place. Goes through them without an allocation.</summary>
internal struct LayoutItems(RectTransform group)
{
    private int _index = -1;

    [SuppressMessage("Style", "IDE1006")]
    public readonly RectTransform Current => (RectTransform)group.GetChild(_index);

    public readonly LayoutItems GetEnumerator() => this;

    public bool MoveNext()
    {
        while (++_index < group.childCount)
            if (Current.sceneObject.activeSelf && Current.GetComponent<LayoutElement>() is not { ignoreLayout: true })
                return true;
        return false;
    }

    public readonly int Count()
    {
        var count = 0;
        foreach (var _ in this)
            count++;
        return count;
    }
}
