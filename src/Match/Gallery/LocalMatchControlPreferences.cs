/*
 * Keeps the control settings of one match in memory and tells listeners about changes. Each setter
 * stores the value before it raises its event, so a handler that reads the property sees the new
 * value. The event is raised even if the value is the same as before. A new instance starts with
 * the aim wheel on, left-handed play off and the default sensitivity preset.
 */
using Common.Core.Configuration.TableControl;

namespace Client.Core.Examples;

/// <summary>Lasts as long as the match.</summary>
public sealed class LocalMatchControlPreferences(TableControlConfig tableControlConfig) : IMatchControlPreferences
{
    public event Action? onAimWheelAvailableChange;
    public event Action? onLeftHandedChange;
    public event Action? onTableControlSensitivityKeyChange;

    public bool aimWheelAvailable { get; private set; } = true;
    public bool leftHanded { get; private set; }
    public string tableControlSensitivityKey { get; private set; } = TableControlConfig.DefaultPresetKey;
    /// <summary>
    /// Read once, on construction, in the order of the config's presets.
    /// </summary>
    public string[] availableTableControlSensitivityKeys { get; } =
        [.. tableControlConfig.tableControlAimAngleConfigs.Select(preset => preset.presetKey)];

    public void SetAimWheelAvailable(bool isAvailable)
    {
        aimWheelAvailable = isAvailable;
        onAimWheelAvailableChange?.Invoke();
    }

    public void SetLeftHanded(bool isLeftHanded)
    {
        leftHanded = isLeftHanded;
        onLeftHandedChange?.Invoke();
    }

    public void SetTableControlSensitivityKey(string key)
    {
        tableControlSensitivityKey = key;
        onTableControlSensitivityKeyChange?.Invoke();
    }
}
