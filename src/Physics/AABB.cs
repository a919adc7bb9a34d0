/*
 * Pairs two corner vectors and stores them exactly as given.
 */
using Quelnum;

namespace Billiard.Physics;

public struct AABB(QVector2 min, QVector2 max)
{
    public QVector2 min = min;
    public QVector2 max = max;
}
