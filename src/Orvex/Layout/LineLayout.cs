/*
 * Shares the room of a group among its children, along the line and across it. Measure adds up
 * what the children ask for along the main axis and takes the largest across it. Arrange then
 * gives out the real room: ArrangeAlong shrinks or grows the children one after another, while
 * ArrangeAcross treats each child by itself. With no main axis both directions count as across,
 * which is how a stack works.
 */
namespace Orvex;

/// <summary>Sets its children in a row or a column, each with the size it asks for; without a main axis, all on one spot.</summary>
public abstract class LineLayout(RectAxis? main) : LayoutGroup
{
    public float spacing { get; set => Set(ref field, value); }

    /// <summary>Children fill the group across the line.</summary>
    public bool stretches { get; set => Set(ref field, value); }

    public override Extent Measure(RectAxis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        var count = 0;
        foreach (var item in items)
        {
            var extent = Layout.Measure(item, axis);
            if (axis == main)
            {
                min += extent.min;
                preferred += extent.preferred;
            }
            else
            {
                min = Math.Max(min, extent.min);
                preferred = Math.Max(preferred, extent.preferred);
            }
            // what fills a row from top to bottom doesn't make the row itself higher
            if (axis == main || main == null)
                flexible = Math.Max(flexible, extent.flexible);
            count++;
        }
        // Three children have two gaps; an empty group asks for its padding alone.
        var around = padding.Sum(axis) + (axis == main ? Math.Max(0, count - 1) * spacing : 0);
        return new Extent(min + around, preferred + around, flexible);
    }

    internal override void Arrange(RectAxis axis)
    {
        if (axis == main)
            ArrangeAlong(axis);
        else
            ArrangeAcross(axis);
    }

    internal override float GetGap(RectAxis axis) => spacing;

    private void ArrangeAlong(RectAxis axis)
    {
        float min = 0, preferred = 0, flexible = 0;
        var count = 0;
        // The totals have to be known before the first child can get its share, hence the second
        // loop.
        foreach (var item in items)
        {
            var extent = Layout.Measure(item, axis);
            min += extent.min;
            preferred += extent.preferred;
            flexible += extent.flexible;
            count++;
        }
        var room = Layout.Along(rect.size, axis) - padding.Sum(axis) - Math.Max(0, count - 1) * spacing;
        var left = room - preferred;
        // The part of the way from preferred to min that each child gives up. Children of 100 and
        // 200 with minimums of 50 and 100 in a room of 240 lack 60 of a possible 150, so .4, and
        // become 80 and 160. At 1 all are at their minimum, and the line may run past the end.
        var shrink = left < 0 && preferred > min ? Math.Min(1, -left / (preferred - min)) : 0;
        // Alignment only matters when room is left that no flexible child takes.
        var at = AlignedStart(axis, left > 0 && flexible == 0 ? left : 0);
        foreach (var item in items)
        {
            var extent = Layout.Measure(item, axis);
            var size = extent.preferred - (extent.preferred - extent.min) * shrink;
            // With 90 left, flexible values of 1 and 2 get 30 and 60 on top.
            if (left > 0 && flexible > 0)
                size += left * extent.flexible / flexible;
            item.Place(axis, at, size);
            at += size + spacing;
        }
    }

    private void ArrangeAcross(RectAxis axis)
    {
        var room = Layout.Along(rect.size, axis) - padding.Sum(axis);
        foreach (var item in items)
        {
            var extent = Layout.Measure(item, axis);
            var fills = stretches || extent.flexible > 0;
            // who knows no size has only the one that it filled before
            var min = fills && !Layout.KnowsSize(item, axis) ? 0 : extent.min;
            // The minimum wins over the room: a child that needs 140 in a room of 100 sticks out,
            // by 20 on both sides when centred.
            var size = Math.Max(min, fills ? room : Math.Min(room, extent.preferred));
            item.Place(axis, AlignedStart(axis, room - size), size);
        }
    }
}

public sealed class RowLayout() : LineLayout(RectAxis.Horizontal);

public sealed class ColumnLayout() : LineLayout(RectAxis.Vertical);

public sealed class StackLayout() : LineLayout(null);
