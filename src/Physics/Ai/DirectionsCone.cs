using Quelnum;

namespace Billiard.Physics.Ai;

/// <summary>
/// A fan of directions, counter-clockwise from its right edge (which lies outside) to its left edge (which belongs to
/// it). A collapsed cone has no width left.
/// </summary>
public struct DirectionsCone
{
    private QVector2 _left;
    private QVector2 _right;
    private bool _collapsed;

    public readonly QVector2 left => _left;
    public readonly QVector2 right => _right;
    public readonly bool collapsed => _collapsed;

    [System.Diagnostics.CodeAnalysis.SuppressMessage("Style", "IDE1006")]
    public static DirectionsCone Zero => new() { _left = Utilities.rightVector, _right = Utilities.rightVector, _collapsed = true };

    public DirectionsCone(QVector2 left, QVector2 right)
    {
        _collapsed = !Utilities.IsPointOnLeftSide(right, left);
        _left = _collapsed ? GetMidDirection(left, right) : left;
        _right = _collapsed ? _left : right;
    }

    public DirectionsCone(QVector2 direction, quelnum angleRad)
    {
        _collapsed = angleRad <= quelnum.Zero;
        var half = angleRad * (quelnum)0.5f;
        _left = _collapsed ? direction : Utilities.Rotate(direction, half);
        _right = _collapsed ? direction : Utilities.Rotate(direction, -half);
    }

    internal readonly QVector2 GetEdge(ConeSide side) => side == ConeSide.Left ? _left : _right;

    public readonly bool IsOutOfLeftDirection(QVector2 direction) => Utilities.IsPointOnLeftSide(_left, direction);

    public readonly bool IsOutOfRightDirection(QVector2 direction) => !Utilities.IsPointOnLeftSide(_right, direction);

    public readonly bool IsInsideCone(QVector2 direction) => !IsOutOfLeftDirection(direction) && !IsOutOfRightDirection(direction);

    /// <summary>Moves the left edge inwards to a direction; false when that lies beyond the edge already.</summary>
    public bool ClampLeftDirection(QVector2 direction)
    {
        if (IsOutOfLeftDirection(direction))
            return false;
        _collapsed = IsOutOfRightDirection(direction);
        _left = _collapsed ? _right : direction;
        return true;
    }

    /// <summary>Moves the right edge inwards to a direction; false when that lies beyond the edge already.</summary>
    public bool ClampRightDirection(QVector2 direction)
    {
        if (IsOutOfRightDirection(direction))
            return false;
        _collapsed = IsOutOfLeftDirection(direction);
        _right = _collapsed ? _left : direction;
        return true;
    }

    public static QVector2 GetMidDirection(QVector2 left, QVector2 right) =>
        QVector2.Normalize(QVector2.Lerp(left, right, (quelnum)0.5f));

    public readonly QVector2 GetMidDirection() => GetMidDirection(_left, _right);

    /// <summary>The width in radians. Edges in the wrong order give more than half a turn.</summary>
    public readonly quelnum GetConeAngle()
    {
        var cos = QMath.Max(quelnum.MinusOne, QMath.Min(quelnum.One, QVector2.Dot(_right, _left)));
        var angle = libm.acosf(cos) * QMath.Sign(QVector2.Cross(_right, _left));
        return angle < quelnum.Zero ? libm.pi + -angle : angle;
    }

    public static DirectionsCone GetIntersection(DirectionsCone cone1, DirectionsCone cone2)
    {
        var leftBeyondLeft = cone1.IsOutOfLeftDirection(cone2._left);
        var leftBeyondRight = cone1.IsOutOfRightDirection(cone2._left);
        var rightBeyondLeft = cone1.IsOutOfLeftDirection(cone2._right);
        var rightBeyondRight = cone1.IsOutOfRightDirection(cone2._right);

        var overlap = !leftBeyondRight
            || (leftBeyondLeft && !rightBeyondLeft && !rightBeyondRight)
            || (rightBeyondRight && !leftBeyondLeft);
        return overlap
            ? new DirectionsCone(leftBeyondLeft ? cone1._left : cone2._left, rightBeyondRight ? cone1._right : cone2._right)
            : new DirectionsCone(cone2._right, cone2._left);
    }
}
