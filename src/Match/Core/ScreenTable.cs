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
}
