using System.Numerics;
using Quelnum;

namespace Billiard.Physics;

// The border to the engine: its table plane is horizontal, at the height of a ball's centre.
public static partial class Utilities
{
    private const float TableHeight = 0.0285f;

    public static Vector3 ToEnginePosition(QVector2 point) => new((float)point.x, TableHeight, (float)point.y);

    /// <summary>The id of the pocket nearest to a point in engine space; -1 when there is none.</summary>
    public static int GetClosestPocket(Vector3 point, IReadOnlyList<BilliardPhysicsPocketConfig> pocketConfigs, out float distance)
    {
        var closest = -1;
        var best = float.MaxValue;
        foreach (var pocket in pocketConfigs)
        {
            var squaredDistance = Vector3.DistanceSquared(point, ToEnginePosition(pocket.position) with { Y = point.Y });
            if (squaredDistance < best)
                (closest, best) = (pocket.id, squaredDistance);
        }
        distance = closest < 0 ? 0 : float.Sqrt(best);
        return closest;
    }

    /// <summary>The pocket that a click at this point means; none farther away than the reach.</summary>
    public static int? FindPocket(Vector3 point, IReadOnlyList<BilliardPhysicsPocketConfig> pocketConfigs, float reach) =>
        GetClosestPocket(point, pocketConfigs, out var distance) is >= 0 and var pocketId && distance <= reach ? pocketId : null;
}
