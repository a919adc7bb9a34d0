/*
 * Stores the sensitivity key and the keys on offer. Both ways to set the key write the same
 * property, but only SetTableControlSensitivityByCore raises the event.
 */
namespace Common.Core.Components.TableControlSensitivity;

public sealed class Component(string tableControlSensitivity, string[] availableTableControlSensitivityKeys)
    : IModel, IController, IEvents
{
    public event Action? onTableControlSensitivityChangedExternal;

    public string tableControlSensitivityKey { get; private set; } = tableControlSensitivity;
    public string[] availableTableControlSensitivityKeys { get; private set; } = availableTableControlSensitivityKeys;
    /// <summary>
    /// Searched at each read, so a new list can move it: b has index 1 in [a, b] and 0 in [b].
    /// </summary>
    public int tableControlSensitivityIndex =>
        Array.IndexOf(availableTableControlSensitivityKeys, tableControlSensitivityKey);

    public void SetTableControlSensitivity(string key) => tableControlSensitivityKey = key;

    public void SetAvailableTableControlSensitivityKeys(string[] keys) => availableTableControlSensitivityKeys = keys;

    public void SetTableControlSensitivityByCore(string key)
    {
        SetTableControlSensitivity(key);
        onTableControlSensitivityChangedExternal?.Invoke();
    }
}
