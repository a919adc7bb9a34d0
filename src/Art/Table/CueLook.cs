/*
 * Holds the colours that CueShading converts to linear light and lays along the stick; club takes
 * the defaults as they stand, and another look replaces single colours through the init setters.
 */
using SkiaSharp;

namespace Art.Table;

/// <summary>The colours of one cue, from its tip to its end.</summary>
public sealed record CueLook
{
    public static readonly CueLook club = new();

    public SKColor tip { get; init; } = new(0xFF3D7FB8);
    public SKColor ferrule { get; init; } = new(0xFFF3EDE0);
    public SKColor shaft { get; init; } = new(0xFFE2BE86);
    public SKColor ring { get; init; } = new(0xFFCF9F4E);
    public SKColor butt { get; init; } = new(0xFF3A2118);
    public SKColor points { get; init; } = new(0xFFEFE3CB);
    public SKColor wrap { get; init; } = new(0xFF1A2026);
    public SKColor end { get; init; } = new(0xFF0B0C0E);
}
