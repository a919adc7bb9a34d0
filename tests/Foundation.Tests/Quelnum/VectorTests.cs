/*
 * Checks the vector, scalar and quaternion helpers built on quelnum, using exact equality where a
 * result must not drift and a small tolerance where rounding is expected.
 */
using System.Numerics;

namespace Quelnum;

public class VectorTests
{
    private static QVector2 Vector(float x, float y) => new((quelnum)x, (quelnum)y);

    /// <summary>
    /// Normalising a zero vector yields NaN components instead of throwing, but the angle and the
    /// clamp still give usable zeros.
    /// </summary>
    [Fact]
    public void ZeroVectorHasNoDirectionButAnAngle()
    {
        var direction = QVector2.Normalize(QVector2.zero);
        Assert.Equal((quelnum.RawNaN, quelnum.RawNaN), (direction.x.RawValue, direction.y.RawValue));
        Assert.Equal(quelnum.Zero, QVector2.AngleRadians(QVector2.zero, Vector(1, 0)));
        Assert.Equal(QVector2.zero, QVector2.ClampMagnitude(QVector2.zero, quelnum.One));
    }

    [Fact]
    public void MeasuresAngles()
    {
        // The angle of a vector with itself must be exactly zero, even though 0.6 and 0.8 have no
        // exact binary form.
        Assert.Equal(quelnum.Zero, QVector2.AngleRadians(Vector(0.6f, 0.8f), Vector(0.6f, 0.8f)));
        Assert.Equal(90f, (float)QVector2.SignedAngleDegrees(Vector(1, 0), Vector(0, 2)), 1e-4);
        Assert.Equal(-90f, (float)QVector2.SignedAngleDegrees(Vector(0, 2), Vector(1, 0)), 1e-4);
    }

    [Fact]
    public void ReflectsAndClamps()
    {
        // (3, -4) has a dot product of -4 with the normal, so twice that is taken away along y: -4
        // + 8 = 4.
        Assert.Equal(Vector(3, 4), QVector2.Reflect(Vector(3, -4), Vector(0, 1)));
        // A length equal to the limit must leave the components untouched, hence the exact
        // comparison.
        Assert.Equal(Vector(3, 4), QVector2.ClampMagnitude(Vector(3, 4), (quelnum)5f));
        var clamped = QVector2.ClampMagnitude(Vector(30, 40), (quelnum)5f);
        Assert.Equal(5f, (float)clamped.length, 1e-5);
    }

    [Fact]
    public void MovesToTheExactTarget()
    {
        var target = (quelnum)0.3f;
        // The gap of 0.05 is smaller than the step of 0.1, so the target itself comes back, not a
        // sum near it.
        Assert.Equal(target, QMath.MoveTowards((quelnum)0.25f, target, (quelnum)0.1f));
        Assert.Equal((quelnum)1.5f, QMath.MoveTowards((quelnum)2f, quelnum.MinusOne, (quelnum)0.5f));
        // Repeat wraps a negative value up into the range, unlike %, which would keep the sign and
        // give -10.
        Assert.Equal(350f, (float)QMath.Repeat((quelnum)(-10f), (quelnum)360f), 1e-4);
    }

    [Fact]
    public void QuaternionProductAppliesTheRightOneFirst()
    {
        var a = Quaternion.CreateFromYawPitchRoll(0.3f, -1.1f, 2f);
        var b = Quaternion.CreateFromYawPitchRoll(-2.3f, 0.7f, 0.1f);
        var expected = a * b;
        var actual = (Quaternion)((QQuaternion)a * (QQuaternion)b);
        // The difference has to vanish component by component, so a product with all signs
        // reversed fails although it describes the same rotation.
        Assert.True((expected - actual).Length() < 1e-6f, $"{expected} {actual}");
        Assert.Equal(1f, ((Quaternion)QQuaternion.Normalize((QQuaternion)(a * 3f))).Length(), 1e-5);
    }

    [Fact]
    public void EngineVectorsKeepEveryBit()
    {
        // A NaN with extra fraction bits and a minus zero are values that a conversion through
        // arithmetic could alter; comparing RawValue reveals it.
        var odd = new QVector2(quelnum.FromRaw(0x7fc01234), quelnum.FromRaw(0x80000000));
        var back = (QVector2)(Vector2)odd;
        Assert.Equal((0x7fc01234u, 0x80000000u), (back.x.RawValue, back.y.RawValue));
    }
}
