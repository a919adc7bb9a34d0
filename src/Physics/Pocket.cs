/*
 * Holds a pocket's identity and circle, with its bounding box worked out once on construction.
 */
using Quelnum;

namespace Billiard.Physics;

public sealed class Pocket(QVector2 position, quelnum radius, int id)
{
    public readonly int id = id;
    public readonly quelnum radius = radius;
    public readonly QVector2 position = position;
    public readonly AABB aabb = Utilities.CircleAABB(position, radius);
}
