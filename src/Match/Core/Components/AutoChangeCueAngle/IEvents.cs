/*
 * Tells listeners when an automatic turn starts, stops or resets.
 */
namespace Common.Core.Components.AutoChangeCueAngle;

public interface IEvents
{
    event Action? onStartAutoChanging;
    event Action? onAutoChangingStopped;
    event Action? onAutoChangingReset;
}
