namespace QuarnMobile.Storage;

/// <summary>Values that the game keeps on the device between runs.</summary>
public sealed class Storage(IDriver driver)
{
    public T Read<T>(IValue<T> storageValue, T defaultValue) => driver.Read(storageValue.key, defaultValue);

    public void Write<T>(IValue<T> storageValue, T value) => driver.Write(storageValue.key, value);

    public void Remove<T>(IValue<T> storageValue) => driver.Remove(storageValue.key);

    public void Clear() => driver.Clear();
}

public interface IDriver
{
    T Read<T>(string key, T defaultValue);
    void Write<T>(string key, T value);
    void Remove(string key);
    void Clear();
}

/// <summary>A storage key that knows the type of its value.</summary>
public interface IValue<T>
{
    string key { get; }
}

public sealed class Value<T>(string key) : IValue<T>
{
    public string key { get; } = key;
}

/// <summary>One of a family of values that are kept under separate keys.</summary>
public sealed class MultiValue<T>(IValue<T> value, string subKey) : IValue<T>
{
    public string key { get; } = $"{value.key}_{subKey}";
}
