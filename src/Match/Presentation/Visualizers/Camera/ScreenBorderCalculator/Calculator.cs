using System.Numerics;
using Common.Core.Visualizers.Table;

namespace Common.Core.Camera.ScreenBorderCalculator;

/// <summary>Where on the screen the table's frame ends, for what is laid out around it.</summary>
public sealed class Calculator(BilliardCamera camera, BaseWalls walls)
{
    public void GetWallsScreenBorder(out Vector2 leftUpPoint, out Vector2 rightBottomPoint)
    {
        var half = new Vector3(walls.size.X, 0, -walls.size.Y) / 2;
        leftUpPoint = camera.GetScreenPosition(walls.position - half);
        rightBottomPoint = camera.GetScreenPosition(walls.position + half);
    }
}
