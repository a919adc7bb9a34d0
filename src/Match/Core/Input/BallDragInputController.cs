using Quelnum;

namespace Common.Core.Input;

public sealed class BallDragInputController(
    Components.Balls.IModel ballsModel, Components.DraggingBall.IController draggingBallController) : IBallDragInputController
{
    public void StartDrag(int ballId) => draggingBallController.StartDragBall(ballsModel.balls[ballId]);

    public QVector2 Drag(QVector2 newPosition) => draggingBallController.DragBall(newPosition);

    public QVector2 EndDrag(QVector2 position)
    {
        var endPosition = draggingBallController.DragBall(position);
        draggingBallController.StopDragBall();
        return endPosition;
    }
}
