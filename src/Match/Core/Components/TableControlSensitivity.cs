/*
 * Holds the chosen sensitivity key beside the list of keys to choose from.
 * SetTableControlSensitivity stores a key silently, while SetTableControlSensitivityByCore goes
 * through it and then raises the event, so that a view learns of a change it didn't make itself.
 */
namespace Common.Core.Components.TableControlSensitivity;

public interface IModel
{
    string tableControlSensitivityKey { get; }

    /// <summary>-1 when the key isn't among the available ones.</summary>
    int tableControlSensitivityIndex { get; }
    string[] availableTableControlSensitivityKeys { get; }
}

public interface IController
{
    /// <summary>For the settings, which show the change already.</summary>
    void SetTableControlSensitivity(string key);
    void SetAvailableTableControlSensitivityKeys(string[] keys);
    void SetTableControlSensitivityByCore(string key);
}

public interface IEvents
{
    event Action? onTableControlSensitivityChangedExternal;
}

public sealed class Component(string tableControlSensitivity, string[] availableTableControlSensitivityKeys)
    : IModel, IController, IEvents
{
    public event Action? onTableControlSensitivityChangedExternal;

    public string tableControlSensitivityKey { get; private set; } = tableControlSensitivity;
    public string[] availableTableControlSensitivityKeys { get; private set; } = availableTableControlSensitivityKeys;
    /// <summary>
    /// Searched anew at each read, so it follows both setters: with the keys a, b, c and the key b
    /// it gives 1.
    /// </summary>
    public int tableControlSensitivityIndex =>
        Array.IndexOf(availableTableControlSensitivityKeys, tableControlSensitivityKey);

    public void SetTableControlSensitivity(string key) => tableControlSensitivityKey = key;

    /// <summary>
    /// Neither checks the current key against the new list nor raises the event; a key that the
    /// list lacks stays chosen.
    /// </summary>
    public void SetAvailableTableControlSensitivityKeys(string[] keys) => availableTableControlSensitivityKeys = keys;

    public void SetTableControlSensitivityByCore(string key)
    {
        SetTableControlSensitivity(key);
        onTableControlSensitivityChangedExternal?.Invoke();
    }
}
