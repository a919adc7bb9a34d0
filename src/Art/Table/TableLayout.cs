using SkiaSharp;

namespace Art.Table;

/// <summary>Where the table lies in a window of this size.</summary>
public readonly record struct TableLayout(int width, int height)
{
    /// <summary>Units of the interface to a metre.</summary>
    public const float UnitsPerMetre = 548.57f;

    /// <summary>From the table's center to that of the ball return, in interface units.</summary>
    public const float BallReturnRight = 869;

    /// <summary>In parts of the window's height.</summary>
    private const float CenterBelowMiddle = 0.04f;

    /// <summary>Of the window's width: as much as the balls wait for that lie in it.</summary>
    private const float BallReturnNeeds = 4 * UnitsPerMetre;

    /// <summary>Screen pixels to a unit of the interface.</summary>
    public float density { get; init; } = MathF.Min(width / 1920f, height / 1080f);

    public float pixelsPerMetre => density * UnitsPerMetre;

    public SKPoint center { get; init; } = new(width / 2f, height * (0.5f + CenterBelowMiddle));

    /// <summary>Unless told otherwise wherever there is room for it.</summary>
    public bool hasBallReturn { get; init; } = width / MathF.Min(width / 1920f, height / 1080f) >= BallReturnNeeds;

    /// <summary>From interface units around the table's centre, y down, to the screen.</summary>
    public SKMatrix fromUnits => new(density, 0, center.X, 0, density, center.Y, 0, 0, 1);

    /// <summary>From metres on the table, y up, to the screen.</summary>
    public SKMatrix fromMetres => new(pixelsPerMetre, 0, center.X, 0, -pixelsPerMetre, center.Y, 0, 0, 1);
}
