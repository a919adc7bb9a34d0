using System.Numerics;
using Client.Ui.ToolTips;
using Orvex;

namespace Client.Scenarios.Flows.ToolTips;

/// <summary>Where the middle of a tool tip stands, and how far its arrow is from the middle of its edge.</summary>
internal readonly record struct ToolTipPlacement(Vector2 position, Vector2 arrowOffset, Direction direction)
{
    /// <summary>It goes to the other side of its origin where it sticks out less there, and slides sideways into the zone.</summary>
    public static ToolTipPlacement Find(Rect origin, Direction direction, Vector2 size, float arrowHeight, Rect zone)
    {
        if (size.X > zone.width || size.Y > zone.height)
            throw new Exception("currentInterval cannot be larger than allowedInterval");
        var along = GetDirectionVector(direction);
        var position = Beside(along);
        var overflow = OutOfBounds(position);
        var slide = overflow * (Vector2.One - Vector2.Abs(along));
        if (Vector2.Dot(overflow, along) < 0 && OutOfBounds(Beside(-along)).LengthSquared() < overflow.LengthSquared())
            (position, direction) = (Beside(-along), InvertDirection(direction));
        // a tall one may fit neither above nor below
        if (along.Y != 0 && OutOfBounds(position).Y != 0)
            return Find(origin, Direction.Right, size, arrowHeight, zone);
        return new(position + slide, -slide, direction);

        Vector2 Beside(Vector2 side)
            => Vector2.Clamp(origin.center + side * origin.size / 2, zone.min, zone.max) + side * (size / 2 + new Vector2(arrowHeight));

        Vector2 OutOfBounds(Vector2 middle) => Vector2.Clamp(middle, zone.min + size / 2, zone.max - size / 2) - middle;
    }

    private static Direction InvertDirection(Direction direction) => (Direction)(((int)direction + 2) % 4);

    private static Vector2 GetDirectionVector(Direction direction) => direction switch
    {
        Direction.Up => Vector2.UnitY,
        Direction.Right => Vector2.UnitX,
        Direction.Down => -Vector2.UnitY,
        Direction.Left => -Vector2.UnitX,
        _ => throw new ArgumentOutOfRangeException(nameof(direction)),
    };
}
