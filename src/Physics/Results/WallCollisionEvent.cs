/*
 * Holds one contact of a ball with a wall, both named by id.
 */
using Quelnum;

namespace Billiard.Physics.Results;

public sealed class WallCollisionEvent
{
    public long globalId;
    public quelnum time;
    public quelnum collisionIntense;
    public QVector2 contactPoint;
    public int ballId;
    public int wallId;
}
