using Common.Core.Configuration.Table;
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
