using System.Diagnostics;
using Billiard.Physics.Placement;
using Quelnum;

namespace Billiard.Physics;

public sealed partial class BilliardPhysics
{
    private readonly BallPlaceFinder _placeFinder;

    /// <summary>Finds a free place for a ball that isn't on the table.</summary>
    public bool FindSuitableBallPlace(QVector2 targetPosition, quelnum radius, out QVector2 result) =>
        _placeFinder.FindSuitableBallPlace(targetPosition, radius, out result);

    /// <summary>Finds a free place for a ball without moving it.</summary>
    public bool GetSuitableBallPlacePosition(int externalBallId, QVector2 targetPosition, out QVector2 suitablePosition)
    {
        var ball = _externalBallIds[externalBallId];
        return _placeFinder.FindSuitableBallPlace(ball, targetPosition, ball.radius, out suitablePosition);
    }

    /// <summary>Moves a ball to a free place near the target; without one it stays where it is.</summary>
    public bool TryMoveBall(int externalBallId, QVector2 targetPosition)
    {
        if (!GetSuitableBallPlacePosition(externalBallId, targetPosition, out var place))
            return false;
        PlaceBall(_externalBallIds[externalBallId], place);
        return true;
    }

    /// <summary>Brings a ball back from its pocket, to the position or to a free place around it.</summary>
    public void PlacePocketedBall(int externalBallId, QVector2 position)
    {
        var ball = _externalBallIds[externalBallId];
        if (!ball.pocketed)
            Trace.TraceError("Ball isn't pocketed");

        ball.pocketed = false;
        if (!_world.ballsOnTable.Contains(ball))
            _world.ballsOnTable.Add(ball);
        PlaceBall(ball, _placeFinder.FindInitialBallPlace(position, ball.radius));
    }

    private void PlaceBall(Ball ball, QVector2 place)
    {
        ball.Rest(place);
        _world.spatialGrid.MoveBallInGrid(ball);
    }
}
