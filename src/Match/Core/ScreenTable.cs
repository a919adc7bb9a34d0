using System.Numerics;
using Common.Core.Camera;
using Common.Core.Visualizers.Table;

namespace Client.Core;

/// <summary>Where the table lies on the screen.</summary>
public sealed class ScreenTable(IBilliardCamera camera, IWalls walls)
{
    public (Vector2 screenLeftUpPoint, Vector2 screenRightBottomPoint) GetWallsScreenBorder()
    {
        var corner = new Vector3(-walls.size.X / 2, 0, walls.size.Y / 2);
        return (camera.GetScreenPosition(walls.position + corner), camera.GetScreenPosition(walls.position - corner));
    }

    /// <summary>False for the floor around it.</summary>
    public bool Contains(Vector2 screenPosition)
    {
        var fromMiddle = Vector3.Abs(camera.GetWorldPosition(screenPosition) - walls.position);
        return fromMiddle.X <= walls.size.X / 2 && fromMiddle.Z <= walls.size.Y / 2;
    }
}
