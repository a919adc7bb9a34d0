using Orvex;

namespace Common.Ui.Dropdown;

using EngineDropdown = global::Orvex.Dropdown;

/// <summary>A choice of texts or none, which also stands in a field to write in.</summary>
public sealed partial class Dropdown : KelvoBehavior, IDropdownResultProvider
{
    private const string DefaultOption = "None";

    private EngineDropdown _dropdown;
    private TextInput _inputField;
    private string? _currentValue;

    public string? value => _currentValue;

    public void SetOption(string[] names) => _dropdown.SetOptions([DefaultOption, .. names]);

    public void Clear()
    {
        _dropdown.index = 0;
        _currentValue = null;
        _inputField.text = "";
    }

    public void SetCurrentValue(int index)
    {
        if (index == 0)
        {
            Clear();
            return;
        }
        _currentValue = _dropdown.options[index];
        _inputField.text = _currentValue;
    }

    public T? GetDropdownState<T>() where T : struct, Enum => Enum.TryParse<T>(_currentValue, out var state) ? state : null;

    protected override void OnEnabled() => _dropdown.onValueChanged += SetCurrentValue;

    protected override void OnDisabled() => _dropdown.onValueChanged -= SetCurrentValue;
}

public interface IDropdownResultProvider
{
    string? value { get; }

    /// <summary>The choice as a member of an enumeration, if it is one.</summary>
    T? GetDropdownState<T>() where T : struct, Enum;
}
