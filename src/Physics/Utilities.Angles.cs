using Quelnum;

namespace Billiard.Physics;

public static partial class Utilities
{
    public static QVector2 rightVector => new(quelnum.One, quelnum.Zero);

    public static quelnum SignedAngle(QVector2 from, QVector2 to) => QVector2.SignedAngleDegrees(from, to);

    public static quelnum Repeat(quelnum t, quelnum length) => QMath.Repeat(t, length);
}
