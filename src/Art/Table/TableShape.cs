using System.Numerics;

namespace Art.Table;

/// <summary>A table's outline in metres, x right, y up, from its centre.</summary>
/// <param name="size">From cushion nose to cushion nose.</param>
/// <param name="walls">The noses of the cushions with their jaws, one line of points each.</param>
public sealed record TableShape(
    Vector2 size, IReadOnlyList<IReadOnlyList<Vector2>> walls, IReadOnlyList<PocketShape> pockets);

public readonly record struct PocketShape(Vector2 center, float radius);
