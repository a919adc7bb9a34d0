/*
 * Names how far dragging a ball is allowed, from NoDragging up.
 */
namespace Common.DataTypes;

public enum BallDrags
{
    NoDragging = 0,
    Kitchen = 1,
    FullTable = 2,
}
