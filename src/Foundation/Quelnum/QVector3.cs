namespace Quelnum;

/// <summary>An angular velocity: x and y roll the ball, z spins it about the vertical.</summary>
public readonly struct QVector3(quelnum x, quelnum y, quelnum z) : IEquatable<QVector3>
{
    public readonly quelnum x = x;
    public readonly quelnum y = y;
    public readonly quelnum z = z;

    public static QVector3 zero => default;

    public quelnum length => libm.sqrtf(x * x + y * y + z * z);

    public static QVector3 operator -(QVector3 a, QVector3 b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public static bool operator ==(QVector3 a, QVector3 b) => a.x == b.x && a.y == b.y && a.z == b.z;
    public static bool operator !=(QVector3 a, QVector3 b) => !(a == b);
    public bool Equals(QVector3 other) => x.Equals(other.x) && y.Equals(other.y) && z.Equals(other.z);
    public override bool Equals(object? obj) => obj is QVector3 other && Equals(other);
    public override int GetHashCode() => HashCode.Combine(x, y, z);
    public override string ToString() => $"({x}, {y}, {z})";
}
