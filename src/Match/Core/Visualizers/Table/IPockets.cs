using System.Numerics;

namespace Common.Core.Visualizers.Table;

/// <summary>The table's pockets as a falling ball needs them.</summary>
public interface IPockets
{
    PocketsConfig pocketsConfig { get; }

    /// <summary>Where a ball that fell into this pocket ends; an unknown pocket is an error.</summary>
    Vector3 GetUnderTablePosition(int pocketId);
}
