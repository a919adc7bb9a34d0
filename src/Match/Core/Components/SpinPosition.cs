/*
 * Holds the point where the cue strikes the ball, with separate interfaces for reading, writing
 * and listening that one component implements.
 */
using Quelnum;

namespace Common.Core.Components.SpinPosition;

public interface IModel
{
    /// <summary>Where the cue strikes the ball's face.</summary>
    QVector2 spinPosition { get; }
}

public interface IController
{
    void Set(QVector2 spinPosition);
}

public interface IEvents
{
    event Action? onSpinPositionChanged;
}

public sealed class Component(QVector2 spinPosition) : IModel, IController, IEvents
{
    public event Action? onSpinPositionChanged;

    public QVector2 spinPosition { get; private set; } = spinPosition;

    public void Set(QVector2 spinPosition)
    {
        this.spinPosition = spinPosition;
        // Comes after the store, so handlers read the new position; setting an equal position
        // raises it too.
        onSpinPositionChanged?.Invoke();
    }
}
