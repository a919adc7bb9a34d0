/*
 * Stores the cue's striking point. Set writes it first and then notifies, even when the value is
 * unchanged.
 */
using Quelnum;

namespace Common.Core.Components.SpinPosition;

public sealed class Component(QVector2 spinPosition) : IModel, IController, IEvents
{
    public event Action? onSpinPositionChanged;

    public QVector2 spinPosition { get; private set; } = spinPosition;

    public void Set(QVector2 spinPosition)
    {
        this.spinPosition = spinPosition;
        onSpinPositionChanged?.Invoke();
    }
}
