using System.Numerics;
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Common.Levels;

/// <summary>The levels of one episode as text.</summary>
public static class LevelFile
{
    private static readonly JsonSerializerOptions _options = new()
    {
        Converters = { new JsonStringEnumConverter(), new PlaceConverter() },
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    public static Level[] Read(string text) => JsonSerializer.Deserialize<Level[]>(text, _options) ?? throw new InvalidDataException("It is empty");

    /// <summary>With a line for each property and each ball, to be read and changed by hand.</summary>
    public static string Write(IEnumerable<Level> levels) => $"[\n{string.Join(",\n", levels.Select(Write))}\n]\n";

    private static string Write(Level level)
    {
        var lines =
            from property in JsonSerializer.SerializeToNode(level, _options)!.AsObject()
            where property.Value is not JsonArray { Count: 0 }
            select $"    \"{property.Key}\": {(property.Key == nameof(level.balls) ? WriteBalls(property.Value!.AsArray()) : Write(property.Value))}";
        return $"  {{\n{string.Join(",\n", lines)}\n  }}";
    }

    private static string WriteBalls(JsonArray balls)
        => $"[\n{string.Join(",\n", balls.Select(ball => $"      {Write(ball).Replace(", \"freeze\": 0", "")}"))}\n    ]";

    private static string Write(JsonNode? value) => value!.ToJsonString().Replace(",", ", ").Replace(":", ": ");

    private sealed class PlaceConverter : JsonConverter<Vector2>
    {
        public override Vector2 Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
            => JsonSerializer.Deserialize<float[]>(ref reader, options) is [var x, var y] ? new(x, y) : throw new JsonException("A place is two numbers");

        public override void Write(Utf8JsonWriter writer, Vector2 place, JsonSerializerOptions options)
            => JsonSerializer.Serialize(writer, new[] { place.X, place.Y }, options);
    }
}
