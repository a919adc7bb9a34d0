using System.Diagnostics;
using QuarnMobile.FileSystemDriver;

namespace QuarnMobile.PlatformOrvex;

using Serialization = Quarn.Serialization;

/// <summary>
/// Integers, floats and texts by key in one file that only the user can read. A save writes a new file and then
/// puts it in the old one's place, so the game can be killed at any moment without losing what was saved before.
/// Several windows may share the file: each saves only what it has changed itself, and reads what the others have.
/// </summary>
public sealed class Preferences(string path)
{
    /// <summary>Nothing stands for a key that is to go.</summary>
    private readonly Dictionary<string, object?> _unsaved = [];
    private Dictionary<string, object?>? _saved;

    public bool HasKey(string key) => Find(key) != null;

    public int GetInt(string key, int defaultValue = 0) => Get(key, defaultValue);

    public float GetFloat(string key, float defaultValue = 0) => Get(key, defaultValue);

    public string GetString(string key, string defaultValue = "") => Get(key, defaultValue);

    public void SetInt(string key, int value) => _unsaved[key] = value;

    public void SetFloat(string key, float value) => _unsaved[key] = value;

    public void SetString(string key, string value) => _unsaved[key] = value;

    public void DeleteKey(string key) => _unsaved[key] = null;

    public void DeleteAll()
    {
        foreach (var key in ReadSaved().Keys.Union(_unsaved.Keys).ToArray())
            DeleteKey(key);
    }

    /// <summary>What can't be saved now, as on a full disk, is saved with the next change.</summary>
    public void Save()
    {
        try
        {
            using var turn = PrivateFile.Lock($"{path}.lock");
            var entries = Load();
            foreach (var (key, value) in _unsaved)
                entries[key] = value;
            PrivateFile.Write(path, Serialization.ToJson(entries.Where(entry => entry.Value != null).ToDictionary(), true, false));
            _unsaved.Clear();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Trace.TraceError($"{path} can't be saved: {exception.Message}");
        }
    }

    private T Get<T>(string key, T defaultValue) where T : notnull =>
        Find(key) is { } value ? (T)Convert.ChangeType(value, typeof(T), null) : defaultValue;

    private object? Find(string key) => _unsaved.TryGetValue(key, out var value) ? value : ReadSaved().GetValueOrDefault(key);

    private Dictionary<string, object?> ReadSaved()
    {
        try
        {
            return _saved = Load();
        }
        catch (Exception exception) when (_saved != null && exception is IOException or UnauthorizedAccessException)
        {
            return _saved;
        }
    }

    private Dictionary<string, object?> Load()
    {
        if (!File.Exists(path))
            return [];
        var text = PrivateFile.Read(path);
        try
        {
            return Serialization.FromJson<Dictionary<string, object?>>(text);
        }
        catch (Exception)
        {
            // the game must start all the same; the file is kept for whoever wants to save something from it
            File.Move(path, path + ".damaged", overwrite: true);
            return [];
        }
    }
}
