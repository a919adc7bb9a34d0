namespace QuarnMobile.Storage;

/// <summary>One of a family of values that are kept under separate keys.</summary>
public sealed class MultiValue<T>(IValue<T> value, string subKey) : IValue<T>
{
    public string key { get; } = $"{value.key}_{subKey}";
}
