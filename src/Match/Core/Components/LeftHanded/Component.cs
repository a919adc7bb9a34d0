/*
 * Stores the left-handed setting; Set changes it silently, while SetByCore also notifies
 * listeners.
 */
namespace Common.Core.Components.LeftHanded;

public sealed class Component(bool isLeftHanded) : IModel, IController, IEvents
{
    public event Action? onLeftHandedChangedExternal;

    public bool isLeftHanded { get; private set; } = isLeftHanded;

    public void Set(bool isLeftHanded) => this.isLeftHanded = isLeftHanded;

    public void SetByCore(bool isLeftHanded)
    {
        Set(isLeftHanded);
        // Raised even when the value is the same as before.
        onLeftHandedChangedExternal?.Invoke();
    }
}
