/*
 * Finds a custom serializer by the exact type, not by a base type; two serializers for one type
 * make the constructor throw.
 */
using System.Diagnostics.CodeAnalysis;

namespace QuarnMobile.Serialization.Binary;

public sealed class CustomSerializerProvider(ISerializer[] serializers)
{
    private readonly Dictionary<Type, ISerializer> _serializers = serializers.ToDictionary(serializer => serializer.type);

    public bool TryGetSerializer(Type type, [NotNullWhen(true)] out ISerializer? serializer) =>
        _serializers.TryGetValue(type, out serializer);
}
