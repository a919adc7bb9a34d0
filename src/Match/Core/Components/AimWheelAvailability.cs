/*
 * Holds whether the aim wheel is available and offers two ways to change it: one silent, one that
 * also raises an event.
 */
namespace Common.Core.Components.AimWheelAvailability;

public interface IModel
{
    bool isAvailable { get; }
}

public interface IController
{
    /// <summary>For the settings, which show the change already.</summary>
    void Set(bool isAvailable);
    void SetByCore(bool isAvailable);
}

public interface IEvents
{
    event Action? onAimWheelAvailableChangedExternal;
}

public sealed class Component(bool isAvailable) : IModel, IController, IEvents
{
    public event Action? onAimWheelAvailableChangedExternal;

    public bool isAvailable { get; private set; } = isAvailable;

    public void Set(bool isAvailable) => this.isAvailable = isAvailable;

    /// <summary>
    /// Stores the value before raising the event, so handlers read the new one. The event comes
    /// even when the value is unchanged.
    /// </summary>
    public void SetByCore(bool isAvailable)
    {
        Set(isAvailable);
        onAimWheelAvailableChangedExternal?.Invoke();
    }
}
