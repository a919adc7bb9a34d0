/*
 * Turns changes into rearranged trees of rects. SetDirty climbs from a changed rect to the topmost
 * one that the change can reach and stores it; Update rebuilds what is stored, together with
 * groups whose size differs from the one they were last arranged for. A rebuild walks down the
 * tree twice, first for widths and then for heights, because a height may depend on the settled
 * width. Measure supplies the sizes that groups and fitters work with.
 */
using System.Numerics;

namespace Orvex;

/// <summary>Keeps layout groups and fitted objects up to date: once a frame, and only where something changed.</summary>
public sealed class Layout
{
    /// <summary>
    /// Arranging one tree can resize a group elsewhere, so Update looks again, but only this often,
    /// which keeps layouts that never settle from hanging the frame.
    /// </summary>
    private const int MaxPasses = 4;

    private readonly List<RectTransform> _dirty = [];

    internal Layout() { }

    internal List<LayoutGroup> groups { get; } = [];
    internal bool isArranging { get; private set; }

    /// <summary>The room that an object asks for: its own size when none of its components knows better.</summary>
    public static Extent Measure(RectTransform rect, RectAxis axis)
    {
        LayoutElement? overrides = null;
        Extent? asked = null;
        foreach (var component in rect.sceneObject.components)
        {
            if (!component.enabled)
                continue;
            if (component is LayoutElement element)
            {
                // With several enabled overrides the last one counts.
                overrides = element;
            }
            else if (component is ILayoutElement source)
            {
                var extent = source.Measure(axis);
                asked = asked is not { } other ? extent : new Extent(
                    Math.Max(other.min, extent.min),
                    Math.Max(other.preferred, extent.preferred),
                    Math.Max(other.flexible, extent.flexible));
            }
        }
        var own = Along(rect.size, axis);
        // An object 100 wide whose LayoutElement sets only flexibleWidth starts from 0, not from
        // 100; otherwise the size it was last given would count as its wish.
        var room = asked ?? (KnowsSize(rect, axis) ? default : new Extent(own, own));
        return overrides?.Override(axis, room) ?? room;
    }

    /// <summary>Brings an object and all below it up to date at once.</summary>
    public void Rebuild(RectTransform root)
    {
        // The old value is put back so that a rebuild started within another doesn't end the outer
        // one's arranging early.
        var wasArranging = isArranging;
        isArranging = true;
        Arrange(root, RectAxis.Horizontal);
        Arrange(root, RectAxis.Vertical);
        isArranging = wasArranging;
    }

    internal static bool KnowsSize(RectTransform rect, RectAxis axis)
    {
        foreach (var component in rect.sceneObject.components)
            if (component.enabled && (component is LayoutElement element ? element.KnowsSize(axis) : component is ILayoutElement))
                return true;
        return false;
    }

    internal static float Along(Vector2 vector, RectAxis axis) => axis == RectAxis.Horizontal ? vector.X : vector.Y;

    /// <summary>A change may matter to every group and fitter above, as far as they follow each other without a gap.</summary>
    internal void SetDirty(RectTransform rect)
    {
        // Arranging sets sizes itself; what that changes is found in Update by comparing sizes.
        if (isArranging)
            return;
        var top = rect.sceneObject.hasLayout ? rect : null;
        // For a text in a row in a column the column is stored, as the text may alter the size of
        // both. A parent without layout ends the climb.
        for (var at = rect.parent; at is RectTransform { sceneObject.hasLayout: true } outer; at = at.parent)
            top = outer;
        if (top != null && !_dirty.Contains(top))
            _dirty.Add(top);
    }

    internal void Update()
    {
        for (var pass = 0; pass < MaxPasses; pass++)
        {
            foreach (var group in groups)
                if (group.rect.size != group.arrangedSize)
                    SetDirty(group.rect);
            if (_dirty.Count == 0)
                return;
            for (var i = 0; i < _dirty.Count; i++)
                if (_dirty[i].sceneObject.activeInHierarchy)
                    Rebuild(_dirty[i]);
            _dirty.Clear();
        }
    }

    private static void Arrange(RectTransform rect, RectAxis axis)
    {
        if (!rect.sceneObject.activeSelf)
            return;
        if (rect.sceneObject.hasLayout)
        {
            // Fitters go first, so that a group on the same object arranges its children in the
            // final size.
            foreach (var component in rect.sceneObject.components)
                if (component is ContentFitter { enabled: true } fitter)
                    fitter.Fit(axis);
            foreach (var component in rect.sceneObject.components)
            {
                if (component is not LayoutGroup { enabled: true } group)
                    continue;
                group.Arrange(axis);
                group.arrangedSize = rect.size;
            }
        }
        // Children come after their parent, which has just given them the size that they arrange
        // their own children in.
        for (var i = 0; i < rect.childCount; i++)
            Arrange((RectTransform)rect.GetChild(i), axis);
    }
}
