using Quelnum;

namespace Common.Core.Input;

public interface IBallDragInputController
{
    void StartDrag(int ballId);

    /// <summary>Returns where the ball may be, which is as near as it gets.</summary>
    QVector2 Drag(QVector2 newPosition);
    QVector2 EndDrag(QVector2 position);
}
