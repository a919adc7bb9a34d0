using CsCheck;
using Quarn;
using QuarnMobile.MathHelpers;

namespace Foundation.Tests.Quarn;

using Serialization = global::Quarn.Serialization;

public class JsonTests
{
    private const string Annotations = "{\"$type\": \"Foundation.Tests.Quarn.Point\"";

    private static readonly Point _point = new()
    {
        x = 1,
        y = 2.5f,
        tags = [1, 2],
        names = ["a", "b"],
        map = new() { ["k"] = Multiplier.Round.Basic }
    };

    [Fact]
    public void ObjectsHaveTheAgreedLayout()
    {
        const string Line = Annotations + ",\"x\": 1,\"y\": 2.5,\"tags\": [1,2],\"names\": [\"a\",\"b\"]," +
            "\"map\": {\"$dict\":\"QuarnMobile.MathHelpers.Multiplier+Round\",\"k\":\"Basic\"}}";
        const string Indented = """
            {
              "$type": "Foundation.Tests.Quarn.Point",
              "x": 1,
              "y": 2.5,
              "tags": [1, 2],
              "names": [
                "a",
                "b"
              ],
              "map": {
                "$dict":"QuarnMobile.MathHelpers.Multiplier+Round",
                "k":"Basic"
              }
            }
            """;
        Assert.Equal(Line, Serialization.ToJson(_point, false, true));
        Assert.Equal(Indented, Serialization.ToJson(_point, true, true));
        Assert.Equivalent(_point, Serialization.FromJson<Point>(Indented), strict: true);
    }

    public static TheoryData<object?, string> values => new()
    {
        { null, "null" },
        { "a\"b\\\n/é", "\"a\\\"b\\\\\\n/\\u00e9\"" },
        { 'c', "\"c\"" },
        { 0.1f, "0.1" },
        { float.MaxValue, "3.40282347E+38" },
        { 1e20, "1E+20" },
        { 0.1 + 0.2, "0.30000000000000004" },
        { 2m, "2" },
        { double.NaN, "NaN" },
        { ulong.MaxValue, "18446744073709551615" },
        { Multiplier.Round.Floor, "\"Floor\"" },
        { new DateTime(2024, 3, 5, 7, 8, 9, 750), "\"2024-03-05 07:08:09\"" },
        { new TimeSpan(1, 2, 3, 4, 500), "\"1.02:03:04.5000000\"" },
        { Array.Empty<string>(), "[]" },
        { new HashSet<int> { 1, 2 }, "[1,2]" },
        { new Dictionary<int, string> { [1] = "a" }, "{\"$dict\":\"System.Int32:System.String\",\"1\":\"a\"}" },
        { new Empty(), "{\"$type\": \"Foundation.Tests.Quarn.Empty\"}" }
    };

    [Theory, MemberData(nameof(values), DisableDiscoveryEnumeration = true)]
    public void ValuesHaveTheAgreedText(object? value, string expected) => Assert.Equal(expected, Serialization.ToJson(value, false, true));

    [Fact]
    public void ObjectMetAgainDeeperIsALoop()
    {
        var child = new Node();
        Assert.Equal("{\"left\": {\"left\": null,\"right\": null},\"right\": {\"left\": null,\"right\": null}}",
            Serialization.ToJson(new Node { left = child, right = child }, false, false));
        var loop = new Node();
        loop.left = loop;
        Assert.Equal("Serialization.Json: Unhandled reference loop",
            Assert.Throws<Exception>(() => Serialization.ToJson(loop, false, false)).Message);
    }

    [Fact]
    public void RandomValuesReadBack()
    {
        ReadsBack(Gen.Int);
        ReadsBack(Gen.Long);
        ReadsBack(Gen.ULong);
        ReadsBack(Gen.Float);
        ReadsBack(Gen.Double);
        ReadsBack(Gen.Bool);
        ReadsBack(Gen.TimeSpan);
        ReadsBack(Gen.String);
        ReadsBack(Gen.Enum<Multiplier.Round>());
        ReadsBack(Gen.Date.Select(date => DateTime.SpecifyKind(date, DateTimeKind.Utc)));
        ReadsBack(Gen.Double.Array);
        ReadsBack(Gen.Long.List);
        ReadsBack(Gen.Dictionary(Gen.Int, Gen.String));
        ReadsBack(Gen.Dictionary(Gen.String, Gen.Long.List).Select(map => new List<Dictionary<string, List<long>>> { map }));

        static void ReadsBack<T>(Gen<T> gen) => gen.Sample(value =>
            Assert.Equal(value, Serialization.FromJson<T>(Serialization.ToJson(value, false, true))), iter: 200);
    }

    [Theory]
    [InlineData("[,1]", "[1]")]
    [InlineData("1 2", "1")]
    [InlineData("{ ", "null")]
    [InlineData("\"a\\x\\u00E9", "\"a\\u00e9\"")]
    [InlineData("{\"$comment\": 1, \"a\": 1.0}", "{\"a\":1}")]
    [InlineData("-2147483648", "-2147483648")]
    public void LenientTextsRead(string text, string expected) =>
        Assert.Equal(expected, Serialization.ToJson(Serialization.FromJson(text, typeof(object)), false, false));

    [Theory]
    [InlineData("[1,]", "Serialization.Json: Parse string - expected closing bracket, found comma in Array")]
    [InlineData("{\"a\":1,}", "Serialization.Json: Parse string - expected closing bracket, found comma in Dictionary")]
    [InlineData("[1 2]", "Serialization.Json: Parse string - expected comma separator between elements in Array")]
    [InlineData("{\"a\":1 \"b\":2}", "Serialization.Json: Parse string - expected comma separator between elements in Dictionary")]
    [InlineData("[1,,2]", "Serialization.Json: Parse string - found multiple commas in a row between elements in Array")]
    [InlineData("{\"a\":1,,\"b\":2}", "Serialization.Json: Parse string - found multiple commas in a row between members in Dictionary")]
    [InlineData("{\"a\" 1}", "Expected object colon")]
    [InlineData("{\"$dict\":\"a:b:c\"}", "Invalid $dict value: a:b:c")]
    [InlineData("{\"$type\":\"System.Diagnostics.Process\"}", "Unknown type name")]
    [InlineData("{\"$dict\":null}", "Unknown type name")]
    [InlineData("oops", "Invalid token")]
    [InlineData("{", "Serialization.Json: Unexpected end of text")]
    [InlineData("", "Serialization.Json: Unexpected end of text")]
    [InlineData("99999999999999999999", "Serialization.Json: Number 99999999999999999999 is too large")]
    [InlineData(Annotations + ",\"hidden\": 1}", "Serialization.Json: Non existent field in type Foundation.Tests.Quarn.Point key hidden")]
    [InlineData(Annotations + ",\"x\": 3000000000}", "Serialization.Json: Can't assign value to field due to different types")]
    [InlineData(Annotations + ",\"x\": {}}", "Serialization.Json: Can't assign value to field due to different types")]
    [InlineData("{}", "Invalid type casting")]
    [InlineData("null", "Invalid type casting")]
    public void WrongTextsAreRefused(string text, string message) =>
        Assert.Equal(message, Assert.ThrowsAny<Exception>(() => Serialization.FromJson<Point>(text)).Message);

    [Fact]
    public void EndlessNestingIsRefused() =>
        Assert.Throws<InvalidDataException>(() => Serialization.FromJson<object>(new string('[', 1_000_000)));

    [Fact]
    public void EndlessTypeNameIsRefused()
    {
        var name = string.Concat(Enumerable.Repeat("System.Collections.Generic.List`1[[", 100_000));
        Assert.ThrowsAny<Exception>(() => Serialization.FromJson<object>($"{{\"$type\": \"{name}\"}}"));
        name += "System.Int32" + new string(']', 200_000);
        Assert.ThrowsAny<Exception>(() => Serialization.FromJson<object>($"{{\"$type\": \"{name}\"}}"));
    }

    [Theory]
    [InlineData("*", 1)]
    [InlineData("*", 50_000)]
    [InlineData("&", 1)]
    [InlineData(" ", 50_000)]
    public void PointersAndOverlongTypeNamesAreRefused(string suffix, int count) => Assert.Equal("Unknown type name",
        Assert.Throws<Exception>(() => Serialization.ReadType("System.Int32" + string.Concat(Enumerable.Repeat(suffix, count)))).Message);

    [Fact]
    public void RandomDamageEndsInAClearError()
    {
        var text = Serialization.ToJson(_point, true, true);
        Gen.Select(Gen.Int[0, text.Length - 1], Gen.Char["{}[],:\"\\$.-1eE ax"]).Array[1, 4].Sample(changes =>
        {
            var damaged = text.ToCharArray();
            foreach (var (index, character) in changes)
                damaged[index] = character;
            return IsClear(Record.Exception(() => Serialization.FromJson<Point>(new string(damaged))))
                && IsClear(Record.Exception(() => Serialization.FromJson<Point>(new string(damaged, 0, changes[0].Item1))));
        }, iter: 2000);

        static bool IsClear(Exception? exception) => exception is not (NullReferenceException or IndexOutOfRangeException or OutOfMemoryException);
    }

    [Fact]
    public void MembersConvertToTheirFields()
    {
        var read = Serialization.FromJson<Times>("""
            {"$type": "Foundation.Tests.Quarn.Times", "$extra": 1, "rounded": 2.5, "optional": null,
             "plain": "2024-03-05 07:08:09", "zoned": "2024-03-05T07:08:09+02:00", "span": "1.01:00:00"}
            """);
        Assert.Equal(2, read.rounded);
        Assert.Equal(0, read.notMentioned);
        Assert.Equal(new DateTime(2024, 3, 5, 7, 8, 9, DateTimeKind.Utc), read.plain);
        Assert.Equal(new DateTime(2024, 3, 5, 5, 8, 9, DateTimeKind.Utc), read.zoned);
        Assert.Equal((DateTimeKind.Utc, DateTimeKind.Utc), (read.plain.Kind, read.zoned.Kind));
        Assert.Equal(TimeSpan.FromHours(25), read.span);
    }

    [Theory]
    [InlineData("23:59", null)]
    [InlineData("24:00", "Hours value is out of range in timespan")]
    [InlineData("-24:00", "Hours value is out of range in timespan")]
    [InlineData("x:00", "Can't parse hours substring in timespan")]
    public void HoursOfATimeSpanEndAtADay(string text, string? message) =>
        Assert.Equal(message, Record.Exception(() => Serialization.FromJson<TimeSpan>($"\"{text}\""))?.Message);

    [Fact]
    public void VerboseReaderTellsThePlace()
    {
        var exception = Assert.Throws<Exception>(() => new JsonReader("{\n  \"a\": 1,\n  \"b\": ?\n}", verbose: true).Parse());
        Assert.Equal("Serialization.Json: Json parse error", exception.Message);
        Assert.Equal((2, 8, "Invalid token"), (exception.Data["BeforeLine"], exception.Data["CharactersCountInLine"], exception.Data["Exception"]));
        Assert.Equal("\n1  {\n2    \"a\": 1,\n3    \"b\": ?\n4  }\n", exception.Data["AroundLineContext"]);
    }

    [Fact]
    public void FormattedObjectFitsALogLine()
    {
        Assert.Equal("List`1:<Serialization error: Too many elements in collection 101>", SerializationUtilities.FormatObject(new List<int>(new int[101]), 9));
        Assert.Equal("[1,2<truncated>", SerializationUtilities.FormatObject(new[] { 1, 2, 3 }, 4));
    }

    [Fact]
    public void PackedFloatsCountDownFromTheMaximum()
    {
        Assert.Equal((255, 128, 0), (Pack(0), Pack(.5f), Pack(2)));
        Assert.Equal(127 / 255f, SerializationUtilities.UnpackFloatFromByte(128, 0, 1));
        Assert.Equal(uint.MaxValue, SerializationUtilities.PackFloatToUint(-1, -1, 1));
        Gen.Float[-3, 5].Sample(value => Assert.Equal(value,
            SerializationUtilities.UnpackFloatFromUshort(SerializationUtilities.PackFloatToUshort(value, -3, 5), -3, 5), 1e-4f));

        static int Pack(float value) => SerializationUtilities.PackFloatToByte(value, 0, 1);
    }
}

public class Point
{
    public int x;
    public float y;
    public int[]? tags;
    public List<string>? names;
    public Dictionary<string, Multiplier.Round>? map;
}

public class Empty;

public class Node
{
    public Node? left;
    public Node? right;
}

public class Times
{
    public int rounded;
    public int notMentioned = 5;
    public int? optional;
    public DateTime plain;
    public DateTime zoned;
    public TimeSpan span;
}
