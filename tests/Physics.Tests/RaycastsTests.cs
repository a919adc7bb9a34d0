/*
 * Checks how far a ray or a moving circle gets before it touches a circle, a segment or a chain of
 * points, and whether points lie inside shapes. Most casts run along _right, so distances can be
 * read off the x coordinates. Circle casts take the moving circle first and the obstacle after it,
 * and give back a hit flag, the distance travelled by the centre and the contact on the obstacle.
 * What a miss leaves in the distance differs between casts: zero, infinity or NaN.
 */
using Quelnum;

namespace Billiard.Physics;

public class RaycastsTests
{
    private static readonly QVector2 _right = Vector(1, 0);

    private static QVector2 Vector(float x, float y) => new((quelnum)x, (quelnum)y);

    private static void AssertNear(float expected, quelnum actual) => Assert.Equal(expected, (float)actual, 1e-5);

    private static void AssertNear(QVector2 expected, QVector2 actual) =>
        Assert.True((float)(expected - actual).length < 1e-5f, $"expected {expected}, got {actual}");

    /// <summary>
    /// At height 0.6 the rim is sqrt(1 - 0.36) = 0.8 before the centre, so the ray travels 3 - 0.8
    /// = 2.2. From inside, a ray towards the centre hits at distance 0, and one that has the centre
    /// behind it misses.
    /// </summary>
    [Theory]
    [InlineData(3f, 0f, 1f, true, 2f)]
    [InlineData(3f, 0.6f, 1f, true, 2.2f)]
    [InlineData(3f, 1.1f, 1f, false, 0f)]
    [InlineData(0.5f, 0f, 1f, true, 0f)] // starts inside
    [InlineData(1f, 0f, 1f, true, 0f)] // starts on the rim
    [InlineData(-0.5f, 0f, 1f, false, 0f)] // starts inside, moving out
    public void CastsRayOnCircle(float x, float y, float radius, bool hit, float distance)
    {
        Assert.Equal(hit, Raycasts.RayOnCircle(Vector(x, y), (quelnum)radius, _right, out var actual));
        AssertNear(distance, actual);
        Assert.Equal(hit, Raycasts.RayOnCircle(Vector(x, y), (quelnum)radius, _right));
    }

    [Fact]
    public void CircleMeetsCircleWhereTheirRimsTouch()
    {
        // Centres are 3 apart and the radii take up 1.5, which leaves 1.5 to travel. The contact
        // is on the obstacle's rim, at x = 4 - 1.
        Assert.True(Raycasts.CircleOnCircle(
            Vector(1, 1), (quelnum)0.5f, Vector(4, 1), (quelnum)1f, _right, out var distance, out var contact));
        AssertNear(1.5f, distance);
        AssertNear(Vector(3, 1), contact);
    }

    [Fact]
    public void CircleLeavesTheCircleItIsIn()
    {
        // Seen from inside, the moving centre may get 3 - 0.5 = 2.5 from the middle; it starts at
        // 1, so 1.5 remains.
        Assert.True(Raycasts.CircleOnInvertedCircle(
            Vector(1, 0), (quelnum)0.5f, Vector(0, 0), (quelnum)3f, _right, out var distance, out var contact));
        AssertNear(1.5f, distance);
        AssertNear(Vector(3, 0), contact);

        // already past the rim and moving out: a contact at once
        Assert.True(Raycasts.CircleOnInvertedCircle(
            Vector(2.8f, 0), (quelnum)0.5f, Vector(0, 0), (quelnum)3f, _right, out distance, out contact));
        AssertNear(0, distance);
        AssertNear(Vector(3, 0), contact);
    }

    /// <summary>
    /// At height 1.3 the end (3, 1) is 0.3 off the path, so the centre stops sqrt(0.25 - 0.09) =
    /// 0.4 before x = 3, at 2.6. At 1.6 it is 0.6 off, more than the radius, and the cast misses.
    /// </summary>
    [Theory]
    [InlineData(0f, true, 2.5f, 3f, 0f)] // against its side
    [InlineData(1.3f, true, 2.6f, 3f, 1f)] // against its end
    [InlineData(1.6f, false, float.PositiveInfinity, 0f, 0f)]
    public void CircleMeetsSegment(float y, bool hit, float distance, float contactX, float contactY)
    {
        Assert.Equal(hit, Raycasts.CircleOnLineSegment(
            Vector(0, y), (quelnum)0.5f, Vector(3, 1), Vector(3, -1), _right, out var actual, out var contact));
        Assert.Equal(distance, (float)actual, 1e-5);
        AssertNear(Vector(contactX, contactY), contact);

        // as part of a longer line it has no end there
        QVector2[] line = [Vector(3, 3), Vector(3, 1), Vector(3, -1)];
        // The chain goes on up to y = 3, so all three heights meet its side at 3 - 0.5.
        Assert.True(Raycasts.CircleOnLineSegments(Vector(0, y), (quelnum)0.5f, line, _right, out actual, out _));
        AssertNear(2.5f, actual);
    }

    [Fact]
    public void CircleOverSegmentTouchesItAtOnce()
    {
        // The centre is 0.2 from the segment, within the radius, and moves away from it. Overlap
        // counts as a hit even so, at the nearest point of the segment.
        Assert.True(Raycasts.CircleOnLineSegment(
            Vector(2.8f, 0.25f), (quelnum)0.5f, Vector(3, 1), Vector(3, -1), Vector(-1, 0), out var distance, out var contact));
        AssertNear(0, distance);
        AssertNear(Vector(3, 0.25f), contact);
    }

    [Fact]
    public void SinglePointIsAnObstacleToo()
    {
        // One point makes no segment, so the chain cast must handle it as a bare end: 2 - 0.5 =
        // 1.5.
        Assert.True(Raycasts.CircleOnLineSegments(Vector(0, 0), (quelnum)0.5f, [Vector(2, 0)], _right, out var distance, out var contact));
        AssertNear(1.5f, distance);
        AssertNear(Vector(2, 0), contact);
    }

    [Fact]
    public void RayCrossesLineAtFraction()
    {
        // The ray runs from the origin. The fraction is measured from the first point: y = 0 is 1
        // of 4 units along the way from -1 to 3.
        Assert.True(Raycasts.GetRayOnLineRelativeIntersectionPoint(Vector(2, -1), Vector(2, 3), _right, out var fraction));
        AssertNear(0.25f, fraction);
        Assert.False(Raycasts.GetRayOnLineRelativeIntersectionPoint(Vector(-2, -1), Vector(-2, 3), _right, out fraction));
        // A line behind the ray leaves NaN, checked by its raw bits.
        Assert.Equal(quelnum.RawNaN, fraction.RawValue);
    }

    [Theory]
    [InlineData(0.2f, 0.2f, true, true)]
    [InlineData(0.9f, 0.9f, false, true)]
    [InlineData(1.1f, 0.2f, false, false)]
    public void FindsPointsInShapes(float x, float y, bool inTriangle, bool inSquare)
    {
        var point = Vector(x, y);
        QVector2[] corners = [Vector(0, 0), Vector(1, 0), Vector(1, 1), Vector(0, 1)];
        // Corners 0, 1 and 3 span the half of the square with x + y up to 1, so (0.9, 0.9) is only
        // in the square.
        Assert.Equal(inTriangle, Raycasts.IsPointInsideTriangle(point, corners[0], corners[1], corners[3]));
        Assert.Equal(inSquare, Raycasts.IsPointInsideRect(point, corners[0], corners[1], corners[2], corners[3]));
        Assert.Equal(inSquare, Raycasts.IsPointInsideConvexPolygon(point, corners));
    }
}
