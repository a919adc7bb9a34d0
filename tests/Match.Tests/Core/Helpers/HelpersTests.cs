/*
 * Checks the conversions between the physics' coordinates and the scene's, and the helpers that
 * rotate in them. A wrong sign or axis order here would show up as mirrored or wrongly spinning
 * balls.
 */
using System.Numerics;
using Quelnum;

namespace Common.Core.Helpers;

public class HelpersTests
{
    [Fact]
    public void TableAndSceneAgree()
    {
        var point = new QVector2(quelnum.FromRaw(0x80000001), quelnum.FromRaw(0x3f123456));
        var back = point.ToOrvexPos().ToPhysPos();
        // Raw values are compared because the round trip must keep each bit, not just come close.
        Assert.Equal((point.x.rawValue, point.y.rawValue), (back.x.rawValue, back.y.rawValue));
        Assert.Equal(new Vector3(-2, 3, 1), new QVector3((quelnum)1f, (quelnum)2f, (quelnum)3f).ToOrvexAngularVelocity());

        var drawn = Vector3.Transform(new Vector3(1, 2, 0), BilliardHelpers.PhysicsToOrvexMatrix);
        Assert.True(Vector3.Distance(new Vector3(1, 0, 2), drawn) < 1e-5f, $"{drawn}");
    }

    [Fact]
    public void TurnsGoAroundTheGivenAxisInTheWorld()
    {
        var start = Quaternion.CreateFromAxisAngle(Vector3.UnitX, 1);
        // The new turn stands on the left of the product, which makes its axis the world's and not
        // the ball's own.
        var expected = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 0.5f) * start;
        var turned = start.AngularRotation(Vector3.UnitY * 0.5f);
        Assert.True(MathF.Abs(Quaternion.Dot(expected, turned) - 1) < 1e-5f, $"expected {expected}, got {turned}");
        // A tiny turn returns its input untouched, without even normalizing it.
        Assert.Equal(start * 3, (start * 3).AngularRotation(Vector3.UnitY * 1e-7f));

        Assert.True(Vector2.Distance(Vector2.UnitY, Vector2.UnitX.Rotate(MathF.PI / 2)) < 1e-6f);
    }
}
