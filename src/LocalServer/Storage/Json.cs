using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Threading.Tasks;
using QuarnMobile.MathHelpers;
using QuarnMobile.Serialization;

namespace LocalServer;

/// <summary>The JSON of documents and content: public fields and properties, and a class's name only where it could be another.</summary>
public static class Json
{
    private static readonly Assembly _server = typeof(Json).Assembly;

    private static readonly Type[] _classes =
    [
        .. _server.GetReferencedAssemblies().Where(name => name.Version == _server.GetName().Version).Select(Assembly.Load).Append(_server)
            .SelectMany(assembly => assembly.GetExportedTypes())
            .Where(type => !type.IsAbstract && !type.ContainsGenericParameters)
    ];

    /// <summary>Lenient, so that old accounts survive new and dropped members.</summary>
    public static JsonSerializerOptions stored { get; } = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        Converters = { new JsonStringEnumConverter(), new MultiplierConverter(), new GoalConverter() },
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { info => NameDerivedClasses(info, GetStoredName), RequireNothing } }
    };

    /// <summary>Strict, so that a slip of the pen is found at the start.</summary>
    public static JsonSerializerOptions content { get; } = new(stored)
    {
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        AllowDuplicateProperties = false,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { info => NameDerivedClasses(info, type => type.Name) } }
    };

    /// <summary>Learns in the background how to read each feature's state, or the first login would wait for that.</summary>
    internal static void Prepare() => Task.Run(() =>
    {
        stored.MakeReadOnly();
        foreach (var feature in _classes.Where(type => type.IsSubclassOf(typeof(Feature))))
        {
            if (feature.GetProperty(nameof(Feature<>.state)) is { } state)
                stored.GetTypeInfo(state.PropertyType);
        }
    });

    /// <summary>Of a feature's section, and of the kind of a record.</summary>
    internal static string GetStoredName(Type type) => type.GetCustomAttribute<StoredAsAttribute>()?.name ?? type.Name;

    private static void NameDerivedClasses(JsonTypeInfo info, Func<Type, string> getName)
    {
        if (info.Kind != JsonTypeInfoKind.Object || info.Type.IsSealed || info.Type.Assembly.GetName().Version != _server.GetName().Version)
            return;
        var derived = _classes.Where(type => type != info.Type && type.IsAssignableTo(info.Type)).ToLookup(getName);
        foreach (var namesakes in derived)
        {
            info.PolymorphismOptions ??= new JsonPolymorphismOptions();
            foreach (var type in namesakes)
                info.PolymorphismOptions.DerivedTypes.Add(new JsonDerivedType(type, namesakes.Count() == 1 ? namesakes.Key : type.FullName!));
        }
    }

    private static void RequireNothing(JsonTypeInfo info)
    {
        foreach (var property in info.Properties)
            property.IsRequired = false;
    }

    /// <summary>As in { "value": 1.5, "round": "Floor" }.</summary>
    private sealed class MultiplierConverter : JsonConverter<Multiplier>
    {
        public override Multiplier Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            new(JsonSerializer.Deserialize<Multiplier.Raw>(ref reader, options));

        public override void Write(Utf8JsonWriter writer, Multiplier value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, value.GetRaw(), options);
    }

    /// <summary>Its two widths are one generic class, which has no short name.</summary>
    private sealed class GoalConverter : JsonConverter<IRawGoal>
    {
        public override IRawGoal Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            JsonSerializer.Deserialize<Widths>(ref reader, options) is { } goal ? goal.narrow ?? (IRawGoal)goal.wide! : throw new JsonException();

        public override void Write(Utf8JsonWriter writer, IRawGoal value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, new Widths(value as RawRawGoal<int>, value as RawRawGoal<long>), options);

        private sealed record Widths(RawRawGoal<int>? narrow, RawRawGoal<long>? wide);
    }
}
