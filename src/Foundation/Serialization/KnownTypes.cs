using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;

namespace QuarnMobile.Serialization;

/// <summary>
/// The types that a message or a stored text may name: the platform's basic kinds and those of the game's own assemblies.
/// </summary>
public static class KnownTypes
{
    private static readonly Dictionary<string, Type> _basicTypes = new Type[]
    {
        typeof(bool), typeof(char), typeof(sbyte), typeof(byte), typeof(short), typeof(ushort), typeof(int), typeof(uint),
        typeof(long), typeof(ulong), typeof(float), typeof(double), typeof(decimal), typeof(string), typeof(DateTime),
        typeof(TimeSpan), typeof(object), typeof(Array), typeof(List<>), typeof(HashSet<>), typeof(Dictionary<,>),
        typeof(Nullable<>), typeof(Exception), new Exception().Data.GetType()
    }.ToDictionary(type => type.FullName!);

    // the build gives it to all assemblies of the game, so they are told apart without loading the others
    private static readonly Version _ownVersion = new(0, 0, 0, 0);
    private static readonly List<Assembly> _assemblies = FindAssemblies();
    private static readonly ConcurrentDictionary<string, Type> _foundTypes = new();

    /// <summary>The full names of all known types, those of lower projects first; read without loading the types.</summary>
    public static IEnumerable<string> names => _basicTypes.Keys.Concat(_assemblies.SelectMany(ReadNames));

    /// <summary>The types of all public fields and parameters in the game. Slow: it loads every type.</summary>
    internal static IEnumerable<Type> declared => _assemblies.SelectMany(assembly => assembly.GetTypes()).SelectMany(type =>
        type.GetFields().Select(member => member.FieldType)
            .Concat(type.GetMethods().SelectMany(method => method.GetParameters()).Select(parameter => parameter.ParameterType)));

    public static Type? Find(string fullName)
    {
        if (_foundTypes.TryGetValue(fullName, out var type))
            return type;
        type = _basicTypes.GetValueOrDefault(fullName)
            ?? _assemblies.Select(assembly => assembly.GetType(fullName)).FirstOrDefault(type => type != null);
        if (type != null)
            _foundTypes[fullName] = type;
        return type;
    }

    private static List<Assembly> FindAssemblies()
    {
        var found = new List<Assembly>();
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
        {
            if (!assembly.IsDynamic && assembly.GetName().Version == _ownVersion)
                Add(assembly);
        }
        return found;

        void Add(Assembly assembly)
        {
            if (found.Contains(assembly))
                return;
            foreach (var reference in assembly.GetReferencedAssemblies().Where(name => name.Version == _ownVersion))
                Add(Assembly.Load(reference));
            found.Add(assembly);
        }
    }

    private static unsafe List<string> ReadNames(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var blob, out var length))
            return [];
        var reader = new MetadataReader(blob, length);
        return [.. reader.TypeDefinitions.Select(GetFullName).Where(name => !name.Contains('<'))];

        string GetFullName(TypeDefinitionHandle handle)
        {
            var type = reader.GetTypeDefinition(handle);
            var name = reader.GetString(type.Name);
            if (type.IsNested)
                return $"{GetFullName(type.GetDeclaringType())}+{name}";
            return type.Namespace.IsNil ? name : $"{reader.GetString(type.Namespace)}.{name}";
        }
    }
}
