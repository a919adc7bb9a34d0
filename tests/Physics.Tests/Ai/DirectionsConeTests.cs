/*
 * Checks the cone of directions, which runs clockwise from its left edge to its right. Up and
 * right are the usual edges here, with the diagonal as their middle. A cone with nothing between
 * its edges is marked as collapsed, and the operations give such a cone back instead of throwing.
 */
using Quelnum;
using static Billiard.Physics.TestTable;

namespace Billiard.Physics.Ai;

public class DirectionsConeTests
{
    private static readonly QVector2 _up = Vector(0, 1);
    private static readonly QVector2 _right = Vector(1, 0);
    private static readonly QVector2 _diagonal = QVector2.Normalize(Vector(1, 1));

    [Fact]
    public void HoldsItsLeftEdgeButNotItsRight()
    {
        // The left edge belongs to the cone and the right does not, so two cones that meet at an
        // edge share no direction.
        var cone = new DirectionsCone(_up, _right);
        Assert.True(cone.IsInsideCone(_up));
        Assert.True(cone.IsInsideCone(_diagonal));
        Assert.False(cone.IsInsideCone(_right));
        Assert.False(cone.IsInsideCone(Vector(-0.1f, 1)));
        Assert.Equal(float.Pi / 2, (float)cone.GetConeAngle(), 1e-5);
    }

    [Fact]
    public void CollapsesOntoTheMiddleWhenItsEdgesAreSwapped()
    {
        var cone = new DirectionsCone(_right, _up);
        Assert.True(cone.collapsed);
        Assert.Equal(cone.left, cone.right);
        Assert.True((float)(cone.left - _diagonal).length < 1e-6f);
        Assert.Equal(quelnum.Zero, cone.GetConeAngle());
        Assert.True(new DirectionsCone(_up, quelnum.Zero).collapsed);
        Assert.True(DirectionsCone.Zero.collapsed);
    }

    [Fact]
    public void ClampsInwardsOnly()
    {
        var cone = new DirectionsCone(_up, _right);
        // The result tells whether the edge moved. A direction outside the left edge would widen
        // the cone and is ignored.
        Assert.False(cone.ClampLeftDirection(Vector(-1, 1)));
        Assert.Equal(_up, cone.left);
        Assert.True(cone.ClampLeftDirection(_diagonal));
        Assert.Equal((_diagonal, _right, false), (cone.left, cone.right, cone.collapsed));
        // A direction past the right edge leaves nothing, and the cone collapses onto that edge,
        // not onto the middle.
        Assert.True(cone.ClampLeftDirection(Vector(1, -1)));
        Assert.Equal((_right, _right, true), (cone.left, cone.right, cone.collapsed));
    }

    [Fact]
    public void Intersects()
    {
        var quarter = new DirectionsCone(_up, _right);
        // The inner edge wins on either side: up from the first cone, the diagonal from the
        // second.
        var shared = DirectionsCone.GetIntersection(quarter, new DirectionsCone(Vector(-1, 1), _diagonal));
        Assert.Equal((_up, _diagonal, false), (shared.left, shared.right, shared.collapsed));

        var wide = new DirectionsCone(_diagonal, (quelnum)3f);
        Assert.Equal((quarter.left, quarter.right), (
            DirectionsCone.GetIntersection(wide, quarter).left, DirectionsCone.GetIntersection(wide, quarter).right));
        Assert.True(DirectionsCone.GetIntersection(quarter, new DirectionsCone(Vector(-1, -0.1f), Vector(-1, 0.1f))).collapsed);
    }
}
