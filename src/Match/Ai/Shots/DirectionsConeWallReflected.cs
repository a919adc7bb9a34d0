using Billiard.Physics.Ai;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>
/// The way from a ball over a cushion to another: straight from the ball's mirror image to the target, and from the ball
/// itself to the cushion.
/// </summary>
public readonly record struct DirectionsConeWallReflected(
    QVector2 reflectedBallPosition, DirectionsCone toTargetCone, DirectionsCone toWallCone);
