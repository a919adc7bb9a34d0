using System.Numerics;

namespace Common.Core.Configuration.Table;

/// <summary>A table's geometry, in metres from its middle.</summary>
public class TableConfig
{
    public string name = null!;
    public WallConfig[] walls = [];
    public PocketConfig[] pockets = [];
    public PocketToWallBinding[] pocketToWallBindings = [];

    /// <summary>Where the cue ball returns to.</summary>
    public Vector2 resetPoint;
    public DragArea dragAreaFullTablePolygon = null!;
    public DragArea dragAreaKitchenPolygon = null!;

    public class PocketToWallBinding
    {
        public int pocketId;
        public int wallId;
    }
}
