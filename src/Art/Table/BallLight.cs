using System.Numerics;

namespace Art.Table;

/// <summary>What a table's lamp does to its balls.</summary>
public sealed record BallLight
{
    public static readonly BallLight club = new();

    /// <summary>In metres from the table's centre: right, up the table, toward the viewer.</summary>
    public Vector3 lamp { get; init; } = Lamp.place;

    /// <summary>Light that comes from everywhere.</summary>
    public float ambient { get; init; } = 0.13f;

    /// <summary>Strength of the lamp's mirror image; 0 for none.</summary>
    public float gloss { get; init; } = 0.92f;

    /// <summary>Its size, 1 as usual.</summary>
    public float glossSize { get; init; } = 1;

    /// <summary>How much of the room the balls mirror.</summary>
    public float reflection { get; init; } = 0.8f;

    /// <summary>It shines on the balls from below.</summary>
    public Cloth cloth { get; init; } = Cloth.classic;
}
