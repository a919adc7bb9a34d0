namespace Common.Core.Components.AimWheelAvailability;

public interface IController
{
    /// <summary>For the settings, which show the change already.</summary>
    void Set(bool isAvailable);
    void SetByCore(bool isAvailable);
}
