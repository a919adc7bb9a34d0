/*
 * Keeps a local copy of the match controls beside the model that the server confirms. A setter
 * writes the copy and then calls the controller, so a reader sees the new value before any answer
 * comes. The copy's own events are raised only by the handlers on the client prefs events, which
 * first read the model again and so overwrite what the setter left.
 */
using Client.Core;
using Client.Player.ClientPrefs;

namespace Client.DataModels.ClientPrefs;

/// <summary>The controls that the server keeps. A change reads back at once, and is announced when the server has confirmed it.</summary>
public sealed class MatchControlPreferences : IMatchControlPreferences
{
    private readonly IController _clientPrefsController;

    public MatchControlPreferences(IModel clientPrefsModel, IController clientPrefsController, IEvents clientPrefsEvents)
    {
        _clientPrefsController = clientPrefsController;
        aimWheelAvailable = clientPrefsModel.aimWheelAvailable;
        leftHanded = clientPrefsModel.isLeftHanded;
        tableControlSensitivityKey = clientPrefsModel.tableControlSensitivityKey;
        // Read once, unlike the three values above, which the handlers below refresh.
        availableTableControlSensitivityKeys = clientPrefsModel.availableTableControlSensitivityKeys;

        // The copy is refreshed before the event goes out, so that a listener reading the property
        // gets the model's value. These handlers are not removed, so the events object keeps this
        // instance alive.
        clientPrefsEvents.onAimWheelAvailableChange += () =>
        {
            aimWheelAvailable = clientPrefsModel.aimWheelAvailable;
            onAimWheelAvailableChange?.Invoke();
        };
        clientPrefsEvents.onLeftHandedChange += () =>
        {
            leftHanded = clientPrefsModel.isLeftHanded;
            onLeftHandedChange?.Invoke();
        };
        clientPrefsEvents.onTableControlSensitivityKeyChange += () =>
        {
            tableControlSensitivityKey = clientPrefsModel.tableControlSensitivityKey;
            onTableControlSensitivityKeyChange?.Invoke();
        };
    }

    public event Action? onAimWheelAvailableChange;
    public event Action? onLeftHandedChange;
    public event Action? onTableControlSensitivityKeyChange;

    public bool aimWheelAvailable { get; private set; }
    public bool leftHanded { get; private set; }
    public string tableControlSensitivityKey { get; private set; }
    public string[] availableTableControlSensitivityKeys { get; }
    public int tableControlSensitivityIndex => GetTableControlSensitivityIndexByKey(tableControlSensitivityKey);

    /// <summary>
    /// Gives -1 for a key that is not in the list, so check the result before using it as an index.
    /// </summary>
    public int GetTableControlSensitivityIndexByKey(string key) => Array.IndexOf(availableTableControlSensitivityKeys, key);

    /// <summary>
    /// The argument is itself an assignment: the property changes first, then the controller is
    /// called with the same value. No event is raised here.
    /// </summary>
    public void SetAimWheelAvailable(bool isAvailable) => _clientPrefsController.SetAimWheelAvailable(aimWheelAvailable = isAvailable);

    public void SetLeftHanded(bool isLeftHanded) => _clientPrefsController.SetLeftHanded(leftHanded = isLeftHanded);

    public void SetTableControlSensitivityKey(string key) => _clientPrefsController.SetTableControlSensitivityKey(tableControlSensitivityKey = key);
}
