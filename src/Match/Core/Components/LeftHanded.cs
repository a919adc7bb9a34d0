/*
 * Stores the left-handed setting and offers two ways to change it. They differ only in whether
 * onLeftHandedChangedExternal is raised afterwards.
 */
namespace Common.Core.Components.LeftHanded;

public interface IModel
{
    bool isLeftHanded { get; }
}

public interface IController
{
    /// <summary>For the settings, which show the change already.</summary>
    void Set(bool isLeftHanded);
    void SetByCore(bool isLeftHanded);
}

public interface IEvents
{
    event Action? onLeftHandedChangedExternal;
}

public sealed class Component(bool isLeftHanded) : IModel, IController, IEvents
{
    public event Action? onLeftHandedChangedExternal;

    public bool isLeftHanded { get; private set; } = isLeftHanded;

    /// <summary>
    /// Silent, so a caller using this must update its own display.
    /// </summary>
    public void Set(bool isLeftHanded) => this.isLeftHanded = isLeftHanded;

    public void SetByCore(bool isLeftHanded)
    {
        Set(isLeftHanded);
        // Comes after the store so listeners read the new value, and is raised even if nothing
        // changed.
        onLeftHandedChangedExternal?.Invoke();
    }
}
