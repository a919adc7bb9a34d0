namespace Common.Core.Components.TableControlSensitivity;

public interface IController
{
    /// <summary>For the settings, which show the change already.</summary>
    void SetTableControlSensitivity(string key);
    void SetAvailableTableControlSensitivityKeys(string[] keys);
    void SetTableControlSensitivityByCore(string key);
}
