/*
 * Gathers cones and edge points from the queries it is passed to; the lists just grow, so reuse
 * mixes queries.
 */
using Quelnum;

namespace Billiard.Physics.Ai;

/// <summary>What a query saw, for drawing.</summary>
public sealed class BilliardAiPhysicsDebug
{
    public DirectionsCone fullCone;
    public DirectionsCone shrunkenCone;
    public readonly List<QVector2> leftTestPositions = [];
    public readonly List<QVector2> rightTestPositions = [];
    public QVector2 test;
}
