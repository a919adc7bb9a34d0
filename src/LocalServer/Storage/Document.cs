using System.Text.Json;
using Common.GameplayProtocols.Player;

namespace LocalServer;

/// <summary>An account's JSON, a section a feature. A transaction works on objects read from it, so dropping them undoes it.</summary>
internal sealed class Document(string json, Action onOpen, Action<Exception> report)
{
    /// <summary>Many times what any feature keeps: only a client that sends endless texts or lists gets there.</summary>
    private const int MaxSectionLength = 1_000_000;

    private readonly Dictionary<string, object> _open = [];
    private Dictionary<string, string> _stored = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(json)!
        .ToDictionary(section => section.Key, section => section.Value.GetRawText());

    private Dictionary<string, string>? _written;

    private Dictionary<string, string> current => _written ?? _stored;

    public T Open<T>(string name, Func<T> create) where T : class
    {
        if (!_open.ContainsKey(name))
            Replace(name, Read<T>(name) ?? create());
        return (T)_open[name];
    }

    public void Replace(string name, object state)
    {
        onOpen();
        _open[name] = state;
    }

    public void Erase(params string[] except)
    {
        onOpen();
        Write();
        _open.Clear();
        _written = current.Where(section => except.Contains(section.Key)).ToDictionary();
    }

    /// <returns>Null if nothing has changed.</returns>
    public string? Write()
    {
        foreach (var (name, state) in _open)
        {
            var section = JsonSerializer.Serialize(state, Json.stored);
            if (section == current.GetValueOrDefault(name))
                continue;
            if (section.Length > MaxSectionLength)
                throw new RequestRefusedException($"{name} would keep too much");
            (_written ??= new(_stored))[name] = section;
        }
        return _written == null ? null : $"{{{string.Join(',', _written.Select(section => $"\"{section.Key}\":{section.Value}"))}}}";
    }

    public void Close(bool isCommitted)
    {
        if (isCommitted)
            _stored = current;
        _written = null;
        _open.Clear();
    }

    /// <summary>A section that can't be read costs the player no more than this one: it stays aside, and its feature begins anew.</summary>
    private T? Read<T>(string name) where T : class
    {
        if (!current.TryGetValue(name, out var section))
            return null;
        try
        {
            return JsonSerializer.Deserialize<T>(section, Json.stored) ?? throw new JsonException("It is null");
        }
        catch (Exception exception)
        {
            var aside = name;
            while (current.ContainsKey(aside))
                aside += "?";
            (_written ??= new(_stored))[aside] = section;
            report(new InvalidDataException($"The section {name} can't be read; it is kept as {aside}", exception));
            return null;
        }
    }
}
