namespace Client.Core;

/// <summary>How the player likes to control the match.</summary>
public interface IMatchControlPreferences
{
    event Action? onAimWheelAvailableChange;
    event Action? onLeftHandedChange;
    event Action? onTableControlSensitivityKeyChange;

    bool aimWheelAvailable { get; }
    bool leftHanded { get; }
    string tableControlSensitivityKey { get; }
    string[] availableTableControlSensitivityKeys { get; }

    void SetAimWheelAvailable(bool isAvailable);

    void SetLeftHanded(bool isLeftHanded);

    void SetTableControlSensitivityKey(string key);
}
