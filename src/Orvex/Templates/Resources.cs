using System.Reflection;

namespace Orvex;

/// <summary>Originals and configurations by path. Each is made when first asked for, and then kept.</summary>
public sealed class Resources
{
    private readonly SortedDictionary<string, Entry> _entries = new(StringComparer.Ordinal);

    internal Resources() { }

    public void Define<T>(string path, Func<T> make) where T : class => _entries[path] = new Entry(typeof(T), make);

    /// <summary>All classes marked with `[Original(path)]`.</summary>
    public void DefineOriginals(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            foreach (var mark in type.GetCustomAttributes<OriginalAttribute>())
            {
                if (mark.variants == 0)
                    Define(mark.path, () => Activator.CreateInstance(type, true));
                foreach (var index in Enumerable.Range(0, mark.variants))
                    Define($"{mark.path}{index + 1:D2}", () => Activator.CreateInstance(type, index));
            }

            void Define(string path, Func<object?> create) => _entries[path] = new Entry(type, () => Originals.Build(() => (KelvoBehavior)create()!));
        }
    }

    /// <summary>Null where there is nothing of this type.</summary>
    public T? Load<T>(string path) where T : class => _entries.TryGetValue(path, out var entry) ? entry.Get<T>() : null;

    /// <summary>Everything of this type in a folder and below it, in the order of the paths.</summary>
    public T[] LoadAll<T>(string folder) where T : class => [.. List<T>(folder).Select(entry => entry.load())];

    /// <summary>The same, with nothing made yet.</summary>
    public IEnumerable<(Type type, Func<T> load)> List<T>(string folder) where T : class
    {
        var prefix = folder.Length == 0 || folder.EndsWith('/') ? folder : folder + '/';
        return _entries.Where(entry => entry.Key.StartsWith(prefix, StringComparison.Ordinal) && entry.Value.type.IsAssignableTo(typeof(T)))
            .Select(entry => (entry.Value.type, new Func<T>(() => entry.Value.Get<T>()!)));
    }

    /// <summary>Everything of this type with its path, in the order of the paths.</summary>
    public IEnumerable<(string path, T value)> Find<T>() where T : class
        => _entries.Select(static entry => (entry.Key, entry.Value.Get<T>())).Where(static pair => pair.Item2 != null)!;

    private sealed class Entry(Type madeType, Func<object> make)
    {
        private object? _value;

        public Type type => madeType;

        public T? Get<T>() where T : class
            => typeof(T).IsAssignableFrom(type) ? (T)(_value ??= make()) : null;
    }
}
