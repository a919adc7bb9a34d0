/*
 * Describes a polygon by its points, in the order of the array.
 */
using Common.Matchmaking.Protocols.Math;

namespace Common.Matchmaking.Protocols.Configs;

public sealed class PolygonConfig
{
    public required Vector2[] points;
}
