using System.Numerics;

namespace Orvex;

public enum Anchor { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

public static class AnchorExtensions
{
    /// <summary>0, 0 is the bottom left, 1, 1 the top right.</summary>
    public static Vector2 ToVector(this Anchor anchor) => new((int)anchor % 3 / 2f, 1 - (int)anchor / 3 / 2f);
}
