/*
 * Gives read access to the aim wheel's current availability.
 */
namespace Common.Core.Components.AimWheelAvailability;

public interface IModel
{
    bool isAvailable { get; }
}
