using System.Numerics;

namespace Art.Table;

/// <summary>A table's outline in metres, x right, y up, from its centre.</summary>
/// <param name="size">From cushion nose to cushion nose.</param>
/// <param name="walls">The noses of the cushions with their jaws, one line of points each.</param>
public sealed record TableShape(
    Vector2 size, IReadOnlyList<IReadOnlyList<Vector2>> walls, IReadOnlyList<PocketShape> pockets)
{
    /// <summary>For pictures of a table on which nobody plays.</summary>
    public static readonly TableShape club = new(
        new(2.54f, 1.27f),
        [
            [new(-1.2486f, 0.6873f), new(-1.1816f, 0.6350f), new(-0.0675f, 0.6350f), new(-0.0525f, 0.6952f)],
            [new(0.0525f, 0.6952f), new(0.0675f, 0.6350f), new(1.1816f, 0.6350f), new(1.2486f, 0.6873f)],
            [new(1.3223f, 0.6136f), new(1.2700f, 0.5466f), new(1.2700f, -0.5466f), new(1.3223f, -0.6136f)],
            [new(1.2486f, -0.6873f), new(1.1816f, -0.6350f), new(0.0675f, -0.6350f), new(0.0525f, -0.6952f)],
            [new(-0.0525f, -0.6952f), new(-0.0675f, -0.6350f), new(-1.1816f, -0.6350f), new(-1.2486f, -0.6873f)],
            [new(-1.3223f, -0.6136f), new(-1.2700f, -0.5466f), new(-1.2700f, 0.5466f), new(-1.3223f, 0.6136f)],
        ],
        [
            new(new(-1.298f, 0.663f), 0.062f), new(new(0, 0.690f), 0.052f), new(new(1.298f, 0.663f), 0.062f),
            new(new(1.298f, -0.663f), 0.062f), new(new(0, -0.690f), 0.052f), new(new(-1.298f, -0.663f), 0.062f),
        ]);

    /// <summary>With the wooden frame.</summary>
    public Vector2 outerSize => TableSurface.HalfSize(this) * 2 / Units.PerMetre;
}

public readonly record struct PocketShape(Vector2 center, float radius);
