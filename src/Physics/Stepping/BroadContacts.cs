namespace Billiard.Physics.Stepping;

// pairs whose boxes touch: candidates for a ray cast
internal readonly record struct BroadContactBall(Ball ball1, Ball ball2);

internal readonly record struct BroadContactWall(Ball ball, Wall wall);

internal readonly record struct BroadContactPocket(Ball ball, Pocket pocket);
