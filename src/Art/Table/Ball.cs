using System.Numerics;

namespace Art.Table;

/// <summary>A ball as it is to be seen.</summary>
/// <param name="number">0 is the cue ball.</param>
/// <param name="position">In metres from the table's centre, y up the table: the light falls on each ball from elsewhere.</param>
/// <param name="rotation">In the scene: x right, y toward the viewer, z up the table.</param>
/// <param name="darkness">1 in the depth of a pocket.</param>
/// <param name="light">That of the club unless another is given.</param>
public readonly record struct Ball(
    int number, Vector2 position, Quaternion rotation, float radius = Ball.Radius, float darkness = 0, BallLight? light = null)
{
    public const float Radius = 0.0285f;

    // the balls of the levels, which bear a mark in place of a number
    public const int Red = 16;
    public const int Blue = 17;
    public const int Gold = 18;

    /// <summary>The numbered ball whose colour it has.</summary>
    internal int colorNumber => number switch { Red => 3, Blue => 2, Gold => 1, _ => number };
}
