using System.Collections.Concurrent;
using System.Reflection;

namespace Quarn;

public static class TypeExtensions
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> _cachedFields = new();

    /// <summary>
    /// The fields that stand for a record in texts and messages: its own in declaration order, then its bases'.
    /// Fields marked <see cref="NonSerializedAttribute"/> are left out.
    /// </summary>
    public static FieldInfo[] GetSerializableInstanceFields(this Type type) => _cachedFields.GetOrAdd(type, static type =>
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level != null; level = level.BaseType)
        {
            fields.AddRange(level.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
                .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)))
                .OrderBy(field => field.MetadataToken));
        }
        return [.. fields];
    });
}
