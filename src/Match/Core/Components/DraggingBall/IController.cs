using Quelnum;

namespace Common.Core.Components.DraggingBall;

using BilliardBall = BilliardBall.BilliardBall;

public interface IController
{
    void StartDragBall(BilliardBall ball);

    /// <summary>Returns where the ball may be, which is as near as it gets.</summary>
    QVector2 DragBall(QVector2 newPosition);
    void StopDragBall();
    void SetAllBallDraggableByCheat(bool isAvailable);
}
