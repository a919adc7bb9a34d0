using System.Globalization;
using QuarnMobile.Storage;

namespace QuarnMobile.PlatformOrvex;

using Serialization = Quarn.Serialization;

/// <summary>Keeps small numbers and texts as they are and everything else as JSON. Each change is saved at once.</summary>
public sealed class StashkeepStorageDriver(Preferences preferences, Action<string> logError) : IDriver
{
    public T Read<T>(string key, T defaultValue)
    {
        if (!preferences.HasKey(key))
            return defaultValue;
        try
        {
            if (IsInteger(typeof(T)))
                return (T)Convert.ChangeType(preferences.GetInt(key), typeof(T), CultureInfo.InvariantCulture);
            if (typeof(T) == typeof(float))
                return (T)(object)preferences.GetFloat(key);
            var text = preferences.GetString(key);
            return typeof(T) == typeof(string) ? (T)(object)text : Serialization.FromJson<T>(text);
        }
        catch (Exception exception)
        {
            Remove(key);
            logError($"Local storage '{key}' load error: {exception.Message}");
            return defaultValue;
        }
    }

    public void Write<T>(string key, T value)
    {
        if (IsInteger(typeof(T)))
            preferences.SetInt(key, Convert.ToInt32(value, CultureInfo.InvariantCulture));
        else if (typeof(T) == typeof(float))
            preferences.SetFloat(key, (float)(object)value!);
        else
            preferences.SetString(key, typeof(T) == typeof(string) ? value as string ?? "" : Serialization.ToJson(value, false, true));
        preferences.Save();
    }

    public void Remove(string key)
    {
        preferences.DeleteKey(key);
        preferences.Save();
    }

    public void Clear() => preferences.DeleteAll();

    private static bool IsInteger(Type type) => type == typeof(int) || type == typeof(short) || type == typeof(ushort) || type == typeof(byte);
}
