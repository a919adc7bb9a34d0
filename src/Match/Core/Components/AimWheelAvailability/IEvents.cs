/*
 * Announces changes made through SetByCore; handlers read the value from IModel.
 */
namespace Common.Core.Components.AimWheelAvailability;

public interface IEvents
{
    event Action? onAimWheelAvailableChangedExternal;
}
