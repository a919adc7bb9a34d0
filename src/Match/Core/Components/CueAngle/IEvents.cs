/*
 * Announces angle changes, plus the start and stop of a local one.
 */
namespace Common.Core.Components.CueAngle;

public interface IEvents
{
    event Action? onStartLocalAngleChange;
    event Action? onAngleChanged;
    event Action? onStopLocalAngleChange;
}
