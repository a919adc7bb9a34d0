using Quelnum;

namespace Billiard.Physics.Stepping;

/// <summary>A contact that happens within the step, with its normalised time of impact.</summary>
internal interface INarrowContact
{
    quelnum toi { get; }

    /// <summary>A ball of the contact has bounced since: the contact must be searched anew.</summary>
    bool BallCollisionsDirty();
}

internal readonly record struct NarrowContactBall(Ball ball1, Ball ball2, QVector2 contactPoint, quelnum toi) : INarrowContact
{
    public bool BallCollisionsDirty() => ball1.collisionsDirty || ball2.collisionsDirty;
}

internal readonly record struct NarrowContactWall(Ball ball, Wall wall, QVector2 contactPoint, quelnum toi) : INarrowContact
{
    public bool BallCollisionsDirty() => ball.collisionsDirty;
}

internal readonly record struct NarrowContactPocket(Ball ball, Pocket contactBody, QVector2 contactPoint, quelnum toi) : INarrowContact
{
    public bool BallCollisionsDirty() => ball.collisionsDirty;
}
