using Quelnum;

namespace Billiard.Physics;

public struct BilliardPhysicsPocketConfig
{
    public int id;
    public QVector2 position;
    public quelnum radius;

    // Index of a wall in the table's walls to the segments of that wall that form the pocket's entry.
    public Dictionary<int, int[]> entryWallSegments;

    public bool ignoreWallCollisionForCones;

    internal readonly Hash128 AppendTo(Hash128 hash)
    {
        hash = hash.Append(id).Append(position).AppendRadius(radius);
        foreach (var (wallId, segments) in entryWallSegments)
            hash = hash.Append(wallId).AppendAll<int>(segments);
        return hash;
    }
}
