namespace Billiard.Physics.Ai;

/// <summary>The edge of a cone that an obstacle pushes inwards.</summary>
public enum ConeSide
{
    Left,
    Right,
}
