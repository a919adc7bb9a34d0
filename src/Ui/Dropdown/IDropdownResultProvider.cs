namespace Common.Ui.Dropdown;

public interface IDropdownResultProvider
{
    string? value { get; }

    /// <summary>The choice as a member of an enumeration, if it is one.</summary>
    T? GetDropdownState<T>() where T : struct, Enum;
}
