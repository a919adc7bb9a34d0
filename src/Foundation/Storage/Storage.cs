namespace QuarnMobile.Storage;

/// <summary>Values that the game keeps on the device between runs.</summary>
public sealed class Storage(IDriver driver)
{
    public T Read<T>(IValue<T> storageValue, T defaultValue) => driver.Read(storageValue.key, defaultValue);

    public void Write<T>(IValue<T> storageValue, T value) => driver.Write(storageValue.key, value);

    public void Remove<T>(IValue<T> storageValue) => driver.Remove(storageValue.key);

    public void Clear() => driver.Clear();
}
