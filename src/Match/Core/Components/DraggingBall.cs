using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Common.DataTypes;
using Quelnum;

namespace Common.Core.Components.DraggingBall;

using BilliardBall = BilliardBall.BilliardBall;

public interface IModel
{
    bool dragging { get; }

    /// <summary>Where the ball may go in the current or last drag.</summary>
    DragArea? dragArea { get; }
    BilliardBall? draggingBall { get; }
    QVector2 lastValidPosition { get; }
    bool allBallDraggableByCheat { get; }
}

public interface IController
{
    void StartDragBall(BilliardBall ball);

    /// <summary>Returns where the ball may be, which is as near as it gets.</summary>
    QVector2 DragBall(QVector2 newPosition);
    void StopDragBall();
    void SetAllBallDraggableByCheat(bool isAvailable);
}

public interface IEvents
{
    event Action? onAllBallDraggableByCheatChanged;
    event Action? onDragStateChanged;
    event Action? onDragBall;
}

/// <summary>The ball in hand. Drawn out of its area, it slides along the border.</summary>
public sealed class Component(DragArea dragAreaFullTablePolygon, DragArea dragAreaKitchenPolygon)
    : IModel, IController, IEvents
{
    public event Action? onAllBallDraggableByCheatChanged;
    public event Action? onDragStateChanged;
    public event Action? onDragBall;

    public bool dragging => draggingBall != null;
    public DragArea? dragArea { get; private set; }
    public BilliardBall? draggingBall { get; private set; }
    public QVector2 lastValidPosition { get; private set; }
    public bool allBallDraggableByCheat { get; private set; }

    /// <summary>Without room the ball doesn't follow the hand.</summary>
    public Func<BilliardBall, QVector2, bool> hasRoom { private get; set; } = static (_, _) => true;

    public void StartDragBall(BilliardBall ball)
    {
        if (ball.pocketed || ball.drag == BallDrags.NoDragging && !allBallDraggableByCheat)
            throw new InvalidOperationException("Invalid ball to drag");

        draggingBall = ball;
        dragArea = ball.drag == BallDrags.FullTable || allBallDraggableByCheat
            ? dragAreaFullTablePolygon
            : dragAreaKitchenPolygon;
        lastValidPosition = dragArea.PickUp(ball.viewTransform.position.ToPhysPos());
        onDragStateChanged?.Invoke();
    }

    public QVector2 DragBall(QVector2 newPosition)
    {
        if (dragArea == null)
            throw new InvalidOperationException("No ball is being dragged");

        var position = dragArea.Drag(lastValidPosition, newPosition);
        // where the ball lies must follow from this alone: others miss some of the way
        if (hasRoom(draggingBall!, position))
            lastValidPosition = position;
        onDragBall?.Invoke();
        return lastValidPosition;
    }

    public void StopDragBall()
    {
        if (!dragging)
            return;
        draggingBall = null;
        onDragStateChanged?.Invoke();
    }

    public void SetAllBallDraggableByCheat(bool isAvailable)
    {
        if (allBallDraggableByCheat == isAvailable)
            return;
        allBallDraggableByCheat = isAvailable;
        onAllBallDraggableByCheatChanged?.Invoke();
    }
}
