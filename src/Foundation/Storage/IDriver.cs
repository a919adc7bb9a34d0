/*
 * Keeps values by plain string key; Storage hands it each call.
 */
namespace QuarnMobile.Storage;

public interface IDriver
{
    T Read<T>(string key, T defaultValue);
    void Write<T>(string key, T value);
    void Remove(string key);
    void Clear();
}
