using System.Numerics;

namespace Art.Table;

/// <summary>A table's outline in metres, x right, y up, from its centre.</summary>
/// <param name="size">From cushion nose to cushion nose.</param>
/// <param name="walls">The noses of the cushions with their jaws, one line of points each.</param>
public sealed record TableShape(
    Vector2 size, IReadOnlyList<IReadOnlyList<Vector2>> walls, IReadOnlyList<PocketShape> pockets)
{
    /// <summary>With the wooden frame.</summary>
    public Vector2 outerSize => TableSurface.HalfSize(this) * 2 / Units.PerMetre;
}

public readonly record struct PocketShape(Vector2 center, float radius);
