/*
 * Signals a key set by the core, not one set by the settings.
 */
namespace Common.Core.Components.TableControlSensitivity;

public interface IEvents
{
    event Action? onTableControlSensitivityChangedExternal;
}
