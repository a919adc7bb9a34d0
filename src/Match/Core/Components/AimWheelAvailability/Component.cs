/*
 * Keeps the aim wheel's availability; Set changes it silently, while SetByCore goes through Set
 * and then tells the listeners.
 */
namespace Common.Core.Components.AimWheelAvailability;

public sealed class Component(bool isAvailable) : IModel, IController, IEvents
{
    public event Action? onAimWheelAvailableChangedExternal;

    public bool isAvailable { get; private set; } = isAvailable;

    public void Set(bool isAvailable) => this.isAvailable = isAvailable;

    public void SetByCore(bool isAvailable)
    {
        Set(isAvailable);
        onAimWheelAvailableChangedExternal?.Invoke();
    }
}
