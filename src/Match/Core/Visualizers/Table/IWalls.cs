using System.Numerics;

namespace Common.Core.Visualizers.Table;

/// <summary>The picture of the table's frame.</summary>
public interface IWalls
{
    /// <summary>Along the scene's x and z.</summary>
    Vector2 size { get; }
    Vector3 position { get; }
}
