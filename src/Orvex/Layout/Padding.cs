/*
 * Holds the space kept free inside a group's four edges and gives it by axis, where the vertical
 * axis starts at the top.
 */
namespace Orvex;

public readonly record struct Padding(float left, float right, float top, float bottom)
{
    public Padding(float all) : this(all, all, all, all) { }

    public Padding(float horizontal, float vertical) : this(horizontal, horizontal, vertical, vertical) { }

    internal float Start(RectAxis axis) => axis == RectAxis.Horizontal ? left : top;

    internal float Sum(RectAxis axis) => axis == RectAxis.Horizontal ? left + right : top + bottom;
}
