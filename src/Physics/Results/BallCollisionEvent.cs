/*
 * Holds one contact between two balls, named by id, as plain data; freezeChange is null unless
 * someone sets it.
 */
using Quelnum;

namespace Billiard.Physics.Results;

public sealed class BallCollisionEvent
{
    public long globalId;
    public quelnum time;
    public quelnum collisionIntense;
    public QVector2 contactPoint;
    public int ball1Id;
    public int ball2Id;
    public FreezeChange? freezeChange;

    public sealed class FreezeChange
    {
        public int ballId;
        public int newFreezeCount;
    }
}
