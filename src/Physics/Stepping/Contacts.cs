using Quelnum;

namespace Billiard.Physics.Stepping;

// candidates: the boxes of the two touch
internal readonly record struct BroadContactBall(Ball ball1, Ball ball2);

internal readonly record struct BroadContactWall(Ball ball, Wall wall);

internal readonly record struct BroadContactPocket(Ball ball, Pocket pocket);

// contacts within the step, with their normalised time of impact
internal readonly record struct NarrowContactBall(Ball ball1, Ball ball2, QVector2 contactPoint, quelnum toi);

internal readonly record struct NarrowContactWall(Ball ball, Wall wall, QVector2 contactPoint, quelnum toi);

internal readonly record struct NarrowContactPocket(Ball ball, Pocket contactBody, QVector2 contactPoint, quelnum toi);
