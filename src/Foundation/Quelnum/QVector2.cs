using System.Numerics;

namespace Quelnum;

/// <summary>A point or direction on the table. Every formula keeps its grouping and operand order: they decide bits.</summary>
public readonly struct QVector2(quelnum x, quelnum y) : IEquatable<QVector2>
{
    public readonly quelnum x = x;
    public readonly quelnum y = y;

    private static quelnum two => quelnum.FromRaw(0x40000000);
    private static quelnum smallestAngleDenominator => quelnum.FromRaw(0x26901d7d); // 1e-15
    private static quelnum degreesPerRadian => quelnum.FromRaw(0x42652ee1);

    public static QVector2 zero => default;

    public quelnum squaredLength => x * x + y * y;
    public quelnum length => libm.sqrtf(squaredLength);

    public static QVector2 operator +(QVector2 a, QVector2 b) => new(a.x + b.x, a.y + b.y);
    public static QVector2 operator -(QVector2 a, QVector2 b) => new(a.x - b.x, a.y - b.y);
    public static QVector2 operator -(QVector2 a) => new(-a.x, -a.y);
    public static QVector2 operator *(QVector2 a, quelnum scale) => new(a.x * scale, a.y * scale);

    public static quelnum Dot(QVector2 a, QVector2 b) => a.x * b.x + a.y * b.y;

    public static quelnum Cross(QVector2 a, QVector2 b) => a.x * b.y - a.y * b.x;

    /// <summary>The zero vector has no direction: it gives two NaNs.</summary>
    public static QVector2 Normalize(QVector2 a)
    {
        var factor = QMath.ReciprocalSqrt(a.squaredLength);
        return new QVector2(factor * a.x, factor * a.y);
    }

    public static QVector2 Lerp(QVector2 a, QVector2 b, quelnum t)
    {
        var difference = b - a;
        return new QVector2(a.x + t * difference.x, a.y + t * difference.y);
    }

    public static QVector2 Reflect(QVector2 vector, QVector2 normal)
    {
        var doubled = new QVector2(two * normal.x, two * normal.y);
        return vector - doubled * Dot(vector, normal);
    }

    public static QVector2 ClampMagnitude(QVector2 vector, quelnum maxLength)
    {
        var squaredLength = vector.squaredLength;
        if (squaredLength <= maxLength * maxLength)
            return vector;

        var length = libm.sqrtf(squaredLength);
        return new QVector2(vector.x / length * maxLength, vector.y / length * maxLength);
    }

    public static quelnum AngleRadians(QVector2 a, QVector2 b)
    {
        var denominator = libm.sqrtf(a.squaredLength * b.squaredLength);
        return denominator < smallestAngleDenominator
            ? quelnum.Zero
            : libm.acosf(QMath.Max(quelnum.MinusOne, QMath.Min(quelnum.One, Dot(a, b) / denominator)));
    }

    public static quelnum AngleDegrees(QVector2 a, QVector2 b) => AngleRadians(a, b) * degreesPerRadian;

    public static quelnum SignedAngleDegrees(QVector2 a, QVector2 b) => AngleDegrees(a, b) * QMath.Sign(Cross(a, b));

    public static explicit operator QVector2(Vector2 vector) => new((quelnum)vector.X, (quelnum)vector.Y);
    public static explicit operator Vector2(QVector2 vector) => new((float)vector.x, (float)vector.y);

    public static bool operator ==(QVector2 a, QVector2 b) => a.x == b.x && a.y == b.y;
    public static bool operator !=(QVector2 a, QVector2 b) => !(a == b);
    public bool Equals(QVector2 other) => x.Equals(other.x) && y.Equals(other.y);
    public override bool Equals(object? obj) => obj is QVector2 other && Equals(other);
    public override int GetHashCode() => HashCode.Combine(x, y);
    public override string ToString() => $"({x}, {y})";
}
