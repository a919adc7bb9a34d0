/*
 * Describes a wall by points and curvatures matched by index, so both arrays must have the same
 * length.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.Configs;

public sealed class WallConfig
{
    public int id;
    public required Vector2[] points;

    /// <summary>One for each point.</summary>
    public required uint[] curvatures;

    public required int[] segmentsForAiBallReflections;
}
