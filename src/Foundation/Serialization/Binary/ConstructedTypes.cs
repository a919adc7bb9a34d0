namespace QuarnMobile.Serialization.Binary;

/// <summary>
/// The array and generic types that messages name. The runtime never frees a type, so a peer may make up only so many;
/// after that it is left with those that the game itself declares.
/// </summary>
internal sealed class ConstructedTypes
{
    public const int Capacity = 512;

    private static readonly Lazy<HashSet<Shape>> _declared = new(() => [.. KnownTypes.declared.SelectMany(GetShapes)]);

    private readonly Dictionary<Shape, Type> _types = [];

    /// <param name="definition">A generic type without its arguments, or <see cref="Array"/>.</param>
    public Type Get(Type definition, Type[] arguments)
    {
        var shape = new Shape(definition, arguments);
        if (_types.TryGetValue(shape, out var type))
            return type;
        if (_types.Count >= Capacity && !_declared.Value.Contains(shape))
            throw new InvalidDataException("Too many different types");
        return _types[shape] = definition == typeof(Array) ? arguments[0].MakeArrayType() : definition.MakeGenericType(arguments);
    }

    private static IEnumerable<Shape> GetShapes(Type type)
    {
        if (!type.IsArray && !type.IsConstructedGenericType)
            return [];
        var shape = type.IsArray
            ? new Shape(typeof(Array), [type.GetElementType()!])
            : new Shape(type.GetGenericTypeDefinition(), type.GenericTypeArguments);
        return shape.arguments.SelectMany(GetShapes).Append(shape);
    }

    private readonly record struct Shape(Type definition, Type[] arguments)
    {
        public bool Equals(Shape other) => definition == other.definition && arguments.SequenceEqual(other.arguments);

        public override int GetHashCode() => HashCode.Combine(definition, arguments[0], arguments[^1]);
    }
}
