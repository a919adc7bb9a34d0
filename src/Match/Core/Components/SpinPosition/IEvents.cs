/*
 * Signals that the position was set without carrying it to the handlers.
 */
namespace Common.Core.Components.SpinPosition;

public interface IEvents
{
    event Action? onSpinPositionChanged;
}
