namespace QuarnMobile.Serialization.Binary;

/// <summary>The types that may travel, by the CRC-32 of their full names. A type is loaded when it is first met.</summary>
internal sealed class TypeCodes
{
    private readonly Dictionary<uint, string> _names = [];
    private readonly Dictionary<uint, Type> _types = [];
    private readonly Dictionary<Type, uint> _codes = [];

    /// <summary>Of two names with the same code the first holds, so a name further up can't take a message's type away.</summary>
    public void Load(IEnumerable<string> names)
    {
        _names.Clear();
        _types.Clear();
        _codes.Clear();
        foreach (var name in names)
            _names.TryAdd(Crc32.Compute(name), name);
    }

    public Type? FindType(uint code)
    {
        if (!_types.TryGetValue(code, out var type) && _names.TryGetValue(code, out var name) && KnownTypes.Find(name) is { } found)
            _types[code] = type = found;
        return type;
    }

    public uint? FindCode(Type type)
    {
        if (_codes.TryGetValue(type, out var known))
            return known;
        var code = Crc32.Compute(type.FullName!);
        if (FindType(code) != type)
            return null;
        return _codes[type] = code;
    }
}
