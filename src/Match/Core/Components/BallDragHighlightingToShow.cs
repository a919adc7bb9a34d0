/*
 * Remembers whether the highlighting of draggable balls still has to be shown: SetDirty asks for
 * it, SetShown settles it.
 */
namespace Common.Core.Components.BallDragHighlightingToShow;

public interface IModel
{
    bool isDirty { get; }
}

public interface IController
{
    void SetDirty();
    void SetShown();
}

public interface IEvents
{
    event Action? onBecomeDirty;
}

public sealed class Component(bool isDirty) : IModel, IController, IEvents
{
    public event Action? onBecomeDirty;

    public bool isDirty { get; private set; } = isDirty;

    /// <summary>
    /// Raises the event on every call, even when already dirty; a true starting value raises none.
    /// </summary>
    public void SetDirty()
    {
        isDirty = true;
        onBecomeDirty?.Invoke();
    }

    public void SetShown() => isDirty = false;
}
