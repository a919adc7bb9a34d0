using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.PlatformOrvex;

using Serialization = Quarn.Serialization;

/// <summary>
/// Integers, floats and texts by key in one file that only the user can read. A save writes a new file and then
/// puts it in the old one's place, so the game can be killed at any moment without losing what was saved before.
/// </summary>
public sealed class Preferences
{
    private readonly string _path;
    private readonly Dictionary<string, object?> _entries;

    public Preferences(string path)
    {
        _path = path;
        _entries = Load();
    }

    public bool HasKey(string key) => _entries.ContainsKey(key);

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);

    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);

    public string GetString(string key, string defaultValue = "") => Get(key, defaultValue);

    public void SetInt(string key, int value) => _entries[key] = value;

    public void SetFloat(string key, float value) => _entries[key] = value;

    public void SetString(string key, string value) => _entries[key] = value;

    public void DeleteKey(string key) => _entries.Remove(key);

    public void DeleteAll() => _entries.Clear();

    public void Save() => PrivateFile.Write(_path, Serialization.ToJson(_entries, true, false));

    private T Get<T>(string key, T defaultValue) where T : notnull =>
        _entries.TryGetValue(key, out var value) ? (T)Convert.ChangeType(value, typeof(T), null)! : defaultValue;

    private Dictionary<string, object?> Load()
    {
        if (!File.Exists(_path))
            return [];
        var text = File.ReadAllText(_path);
        try
        {
            return Serialization.FromJson<Dictionary<string, object?>>(text);
        }
        catch (Exception)
        {
            // the game must start all the same; the file is kept for whoever wants to save something from it
            File.Move(_path, _path + ".damaged", overwrite: true);
            return [];
        }
    }
}
