namespace Common.Core.Components.TableControlSensitivity;

public interface IModel
{
    string tableControlSensitivityKey { get; }

    /// <summary>-1 when the key isn't among the available ones.</summary>
    int tableControlSensitivityIndex { get; }
    string[] availableTableControlSensitivityKeys { get; }
}
