using Quelnum;

namespace Billiard.Physics;

public sealed class WallSegmentTests
{
    [Fact]
    public void FlatSegmentFacesRight()
    {
        var segment = Create((0, 0), (2, 0), 0.00009f);
        Assert.True(segment.isFlat);
        Assert.Equal(TestTable.Vector(0, -1), segment.flatNormal);
        Assert.False(Create((0, 0), (2, 0), 0.0001f).isFlat);
    }

    // the arc through both ends, and the side to which it bulges
    [Theory]
    [InlineData(0.5f, 0.75f, -0.5f, 0f)]
    [InlineData(-0.5f, -0.75f, 0f, 0.5f)]
    [InlineData(1.25f, -0.225f, -1.25f, 0f)]
    public void ArcBulgesByItsRoundness(float roundness, float centerY, float minY, float maxY)
    {
        var segment = Create((0, 0), (2, 0), roundness);
        Assert.Equal(1, (float)segment.circleCenter.x, 1e-5f);
        Assert.Equal(centerY, (float)segment.circleCenter.y, 1e-5f);
        Assert.Equal(float.Sqrt(1 + centerY * centerY), (float)segment.circleRadius, 1e-5f);
        Assert.Equal(minY, (float)segment.aabb.min.y, 1e-5f);
        Assert.Equal(maxY, (float)segment.aabb.max.y, 1e-5f);
    }

    private static WallSegment Create((float x, float y) from, (float x, float y) to, float roundness) =>
        new(TestTable.Vector(from.x, from.y), TestTable.Vector(to.x, to.y), (quelnum)roundness);
}
