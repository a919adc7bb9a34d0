using Quelnum;

namespace Billiard.Physics;

// The physics' own record of one ball.
public sealed class Ball
{
    // The ball is frozen while this is 1 or more; every contact takes one off.
    public int freeze;
    public quelnum radius;
    public QVector2 position;
    public QQuaternion rotation;
    public QVector2 linearVelocity;

    // x and y: rolling spin; z: spin about the vertical.
    public QVector3 angularVelocity;
    public bool pocketed;
    public bool sleeping;
    public AABB aabb;

    // The ball's contacts must be searched again.
    public bool collisionsDirty;

    // Normalised time within the current step up to which the ball has been moved.
    public quelnum movementNormalizedStep;

    // Order of creation; breaks ties in the broad phase.
    public int internalId;
    public int externalId;
    public CellCoordinates cellCoordinates = SpatialGrid.DisabledCellCoordinates;

    public BallInfo info => new()
    {
        position = position,
        rotation = rotation,
        angularVelocity = angularVelocity,
        linearVelocity = linearVelocity,
        pocketed = pocketed,
        radius = radius,
        externalId = externalId,
    };

    // Lays the ball down at rest; its cell in the grid is the caller's to update.
    internal void Rest(QVector2 place)
    {
        angularVelocity = default;
        position = place;
        linearVelocity = default;
        sleeping = true;
        aabb = Utilities.CircleAABB(place, radius);
    }
}
