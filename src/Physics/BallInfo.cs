/*
 * Carries a copy of one ball's state, built afresh whenever Ball.info is read.
 */
using Quelnum;

namespace Billiard.Physics;

public struct BallInfo
{
    public QVector2 position;
    public QQuaternion rotation;
    public QVector3 angularVelocity;
    public QVector2 linearVelocity;
    public bool pocketed;
    public quelnum radius;
    public int externalId;
}
