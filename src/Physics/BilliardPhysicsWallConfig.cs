using Quelnum;

namespace Billiard.Physics;

public struct BilliardPhysicsWallConfig
{
    public int id;

    // The cushion's polyline, with the play area on its right.
    public QVector2[] points;

    // Roundness of the segment from point i to point i + 1.
    public quelnum[] curvatures;

    // Segments that the bot may use for bank shots.
    public int[] segmentsForAiBallReflections;

    internal readonly Hash128 AppendTo(Hash128 hash) => hash
        .Append(id)
        .AppendAll<QVector2>(points)
        .AppendAll<quelnum>(curvatures)
        .AppendAll<int>(segmentsForAiBallReflections);
}
