using System.Numerics;

namespace Common.Core.Visualizers.Table;

/// <summary>The table's pockets on the screen. An unknown pocket is an error.</summary>
public interface IPockets
{
    PocketsConfig pocketsConfig { get; }

    /// <summary>In the order of the pockets' ids.</summary>
    IReadOnlyList<IPocketBinding> pockets { get; }

    int GetPocketsCount();

    /// <summary>Where a ball that fell into this pocket ends.</summary>
    Vector3 GetUnderTablePosition(int pocketId);
    Vector3 GetPotPocketEffectPosition(int pocketId);
}
