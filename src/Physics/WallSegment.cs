using Quelnum;

namespace Billiard.Physics;

/// <summary>
/// A straight or rounded piece of a cushion. Seen from its start, the play area lies on its right; a positive
/// roundness bulges into the play area, a negative one away from it.
/// </summary>
public sealed class WallSegment
{
    private static readonly quelnum _flatLimit = quelnum.FromRaw(0x38d1b717); // 0.0001
    private static readonly quelnum _half = quelnum.FromRaw(0x3f000000);
    private static readonly quelnum _fullTurn = (quelnum)360;

    public readonly QVector2 startPosition;
    public readonly QVector2 endPosition;
    public readonly QVector2 flatNormal;
    public readonly QVector2 circleCenter;
    public readonly quelnum circleRadius;

    // the signed height of the arc over its chord; 0 for a flat segment
    public readonly quelnum roundness;
    public readonly AABB aabb;
    public readonly bool isFlat;

    public WallSegment(QVector2 from, QVector2 to, quelnum roundness)
    {
        startPosition = from;
        endPosition = to;
        aabb = Utilities.ExpandAABB(new AABB(from, from), to);

        var direction = to - from;
        isFlat = roundness < _flatLimit && roundness > -_flatLimit;
        if (isFlat)
        {
            flatNormal = QVector2.Normalize(new QVector2(direction.y, -direction.x));
            return;
        }

        this.roundness = roundness;
        var outwards = roundness > quelnum.Zero;
        var height = outwards ? roundness : -roundness;
        var halfChord = direction.length * _half;
        circleRadius = (height + halfChord * halfChord / height) * _half;

        var middle = new QVector2((to.x + from.x) * _half, (to.y + from.y) * _half);
        var toCenter = QVector2.Normalize(new QVector2(-direction.y, direction.x)) * (circleRadius - height);
        circleCenter = outwards ? middle + toCenter : middle - toCenter;

        // the arc runs counter-clockwise between the two angles
        aabb = ExpandByArc(outwards ? AngleOf(from) : AngleOf(to), outwards ? AngleOf(to) : AngleOf(from));
    }

    private quelnum AngleOf(QVector2 point) =>
        Utilities.Repeat(Utilities.SignedAngle(Utilities.rightVector, point - circleCenter), _fullTurn);

    private AABB ExpandByArc(quelnum startAngle, quelnum endAngle)
    {
        while (endAngle < startAngle)
            endAngle += _fullTurn;

        var (x, y) = (circleCenter.x, circleCenter.y);
        ReadOnlySpan<QVector2> extremes =
        [
            new(x + circleRadius, y),
            new(x, y + circleRadius),
            new(x - circleRadius, y),
            new(x, y - circleRadius),
        ];

        var box = aabb;
        for (var i = 0; i < extremes.Length; i++)
            if (Passes(i * 90) || Passes(i * 90 + 360))
                box = Utilities.ExpandAABB(box, extremes[i]);
        return box;

        bool Passes(int angle) => (quelnum)angle > startAngle && (quelnum)angle < endAngle;
    }
}
