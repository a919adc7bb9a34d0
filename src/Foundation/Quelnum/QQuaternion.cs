using System.Numerics;

namespace Quelnum;

/// <summary>A ball's orientation; w is the scalar part.</summary>
public readonly struct QQuaternion(quelnum x, quelnum y, quelnum z, quelnum w) : IEquatable<QQuaternion>
{
    public readonly quelnum x = x;
    public readonly quelnum y = y;
    public readonly quelnum z = z;
    public readonly quelnum w = w;

    public static QQuaternion identity => new(quelnum.Zero, quelnum.Zero, quelnum.Zero, quelnum.One);

    public static quelnum Dot(QQuaternion a, QQuaternion b) => a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w;

    public static QQuaternion Normalize(QQuaternion a)
    {
        var factor = QMath.ReciprocalSqrt(Dot(a, a));
        return new QQuaternion(factor * a.x, factor * a.y, factor * a.z, factor * a.w);
    }

    /// <summary>The rotation a applied after b. Every sum and difference keeps its place: the grouping decides bits.</summary>
    public static QQuaternion operator *(QQuaternion a, QQuaternion b) => new(
        a.w * b.x + (a.x * b.w + a.y * b.z) - a.z * b.y,
        a.w * b.y + (a.y * b.w + a.z * b.x) - a.x * b.z,
        a.w * b.z + (a.z * b.w + a.x * b.y) - a.y * b.x,
        a.w * b.w + (a.x * b.x + a.y * b.y) * quelnum.MinusOne - a.z * b.z);

    public static explicit operator QQuaternion(Quaternion rotation) =>
        new((quelnum)rotation.X, (quelnum)rotation.Y, (quelnum)rotation.Z, (quelnum)rotation.W);

    public static explicit operator Quaternion(QQuaternion rotation) =>
        new((float)rotation.x, (float)rotation.y, (float)rotation.z, (float)rotation.w);

    public static bool operator ==(QQuaternion a, QQuaternion b) => a.x == b.x && a.y == b.y && a.z == b.z && a.w == b.w;
    public static bool operator !=(QQuaternion a, QQuaternion b) => !(a == b);
    public bool Equals(QQuaternion other) => x.Equals(other.x) && y.Equals(other.y) && z.Equals(other.z) && w.Equals(other.w);
    public override bool Equals(object? obj) => obj is QQuaternion other && Equals(other);
    public override int GetHashCode() => HashCode.Combine(x, y, z, w);
    public override string ToString() => $"({x}, {y}, {z}, {w})";
}
