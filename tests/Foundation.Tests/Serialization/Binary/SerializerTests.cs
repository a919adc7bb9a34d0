using System.Diagnostics;
using CsCheck;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.MathHelpers;
using QuarnMobile.Serialization;
using QuarnMobile.Serialization.Binary;
using Config = Common.Configs.Config;

namespace Foundation.Tests.Serialization.Binary;

public class SerializerTests
{
    private readonly Serializer _serializer = new(
        Config.NetworkSerializationForbiddenTypeNamePrefixes, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());

    public SerializerTests() => _serializer.LoadTypeHashes();

    public static TheoryData<object?, string> encodings => new()
    {
        { null, "00" },
        { 5, "01 2F27FCAB 05000000" },
        { "", "01 3492FD70 00" },
        { new[] { 1, 2, 3 }, "01 B55F4DEC 2F27FCAB 03000000 01000000 02000000 03000000" },
        { new object?[] { 1, null, "a" }, "01 B55F4DEC 718BEE46 03000000 01 2F27FCAB 01000000 00 01 3492FD70 01 61" },
        { new List<string> { "a" }, "01 26895A2B 3492FD70 01000000 01 3492FD70 01 61" },
        { new[] { new[] { true } }, "01 B55F4DEC B55F4DEC B124D504 01000000 01 B55F4DEC B124D504 01000000 01" },
        {
            new Multiplier(1.5m, Multiplier.Round.Basic),
            $"01 {Code("QuarnMobile.MathHelpers.Multiplier")} 01 {Code("QuarnMobile.MathHelpers.Multiplier+Raw")}" +
            $"01 4A1FADD4 0F000000 00000000 00000000 00000100 01 {Code("QuarnMobile.MathHelpers.Multiplier+Round")} 01000000"
        }
    };

    [Theory, MemberData(nameof(encodings), DisableDiscoveryEnumeration = true)]
    public void ValuesHaveTheAgreedBytes(object? value, string expected)
    {
        Assert.Equal(expected.Replace(" ", ""), Convert.ToHexString(Write(value)));
        Assert.Equal(value, Read(Write(value)));
    }

    [Fact]
    public void RandomValuesOfEveryKindReadBack()
    {
        var gen = Gen.Select(Gen.Int, Gen.Long, Gen.Double, Gen.Float, Gen.Decimal, Gen.String[Gen.Char['\0', '\uD7FF'], 0, 20], Gen.Bool)
            .Select(Gen.DateTime, Gen.TimeSpan, Gen.Byte.Array, Gen.Dictionary(Gen.Int, Gen.String[Gen.Char.AlphaNumeric, 0, 5]))
            .Select((scalars, time, span, bytes, map) => new Derived
            {
                number = scalars.Item1,
                values = [scalars.Item2, scalars.Item3, scalars.Item4, scalars.Item5, scalars.Item6, scalars.Item7, span, 'é', null],
                time = DateTime.SpecifyKind(time, DateTimeKind.Utc),
                bytes = bytes,
                map = map,
                set = [Severity.High, (Severity)scalars.Item1],
                optional = scalars.Item7 ? scalars.Item1 : null,
                next = new Derived { flags = [true, false], letters = ['a', 'é', '€'] }
            });
        gen.Sample(value => Assert.Equivalent(value, Read(Write(value)), strict: true), iter: 300, threads: 1);
    }

    [Fact]
    public void RecordSendsOwnFieldsBeforeInheritedOnes()
    {
        var bytes = Write(new Pair { second = 2, first = 1 });
        Assert.Equal($"01{Code(typeof(Pair).FullName!)}012F27FCAB02000000012F27FCAB01000000", Convert.ToHexString(bytes));
    }

    [Fact]
    public void ExceptionArrivesWithMessageDetailsAndInnerException()
    {
        var sent = new RefusedException("refused", new Exception("inner")) { code = 7, Data = { ["Player"] = "x" } };
        var read = Assert.IsType<RefusedException>(Read(Write(sent)));
        Assert.Equal(("refused", "inner", 7), (read.Message, read.InnerException?.Message, read.code));
        Assert.Equal("x", read.Data["Player"]);

        var info = Assert.IsType<ExceptionInfo>(Read(Write(new ExceptionInfo(sent))));
        Assert.Equal(("refused", "inner", "x"), (info.message, info.inner?.message, info.data?["Player"]));
    }

    [Theory]
    [InlineData("02", "Unknown 'is object null' value")]
    [InlineData("01 00000000", "Unknown type code 0x00000000")]
    [InlineData("01 2F27FCAB 0500", null)]
    [InlineData("01 B55F4DEC 2F27FCAB FFFFFF7F 00", "Count 2147483647 does not fit the 1 bytes left")]
    [InlineData("01 26895A2B 3492FD70 FFFFFFFF", "Count -1 does not fit the 0 bytes left")]
    [InlineData("01 B55F4DEC 5F76E83F 02000000 0000000000000000", "Count 2 does not fit the 8 bytes left")]
    [InlineData("01 26895A2B 3492FD70 01000000 01 2F27FCAB", "System.Int32 in place of System.String")]
    public void DamagedInputIsRefused(string input, string? message)
    {
        var exception = Assert.ThrowsAny<Exception>(() => Read(Convert.FromHexString(input.Replace(" ", ""))));
        Assert.Equal(message ?? exception.Message, exception.Message);
        Assert.IsType<string[]>(exception.Data["LatestDeserializedTypes"]);
    }

    [Fact]
    public void EndlessNestingIsRefusedOnBothSides()
    {
        var loop = new Derived();
        loop.next = loop;
        Assert.Throws<Exception>(() => Write(loop));

        var markers = Enumerable.Repeat(Convert.FromHexString("B55F4DEC"), 100_000).SelectMany(code => code);
        Assert.Throws<InvalidDataException>(() => Read([1, .. markers]));
        var arrays = Enumerable.Repeat(Convert.FromHexString("01B55F4DEC718BEE4601000000"), 100_000).SelectMany(record => record);
        Assert.Throws<InvalidDataException>(() => Read([.. arrays]));
    }

    [Fact]
    public void NestedArraysShareOneBudget()
    {
        // each of the arrays claims 1,000 elements, which would fit the bytes behind it
        var arrays = Enumerable.Repeat(Convert.FromHexString("01B55F4DEC718BEE46E8030000"), 100).SelectMany(record => record);
        var exception = Assert.Throws<InvalidDataException>(() => Read([.. arrays, .. new byte[1000]]));
        Assert.Equal("Count 1000 does not fit the 300 bytes left", exception.Message);
    }

    [Fact]
    public void KeysThatMayAllCollideAreFew()
    {
        var keys = Enumerable.Range(0, 1025).ToList();
        var exception = new Exception();
        keys.ForEach(key => exception.Data.Add(key, null));
        foreach (object keyed in new object[] { keys.ToHashSet(), keys.ToDictionary(key => key), exception })
            Assert.Equal("1025 keys are too many", Assert.Throws<InvalidDataException>(() => Read(Write(keyed))).Message);
        foreach (object harmless in new object[] { keys, keys.ToDictionary(key => $"{key}") })
            Assert.Equal(harmless, Read(Write(harmless)));
    }

    [Fact]
    public void MadeUpTypesRunOutButDeclaredOnesStillTravel()
    {
        var scalars = new[] { "Byte", "Int16", "Int32", "Int64", "Single", "Double", "String", "Object", "Char" }
            .Select(name => Code("System." + name)).ToArray();
        var map = Code(typeof(Dictionary<,>).FullName!);
        var messages = from a in scalars from b in scalars from c in scalars select Convert.FromHexString($"01{map}{a}{map}{b}{c}00000000");
        Assert.Equal("Too many different types", Assert.Throws<InvalidDataException>(() => messages.Select(Read).ToList()).Message);

        var sent = new Derived { set = [Severity.High], flags = [true] };
        Assert.Equivalent(sent, Read(Write(sent)));
    }

    [Fact]
    public void RandomDamageEndsInAClearError()
    {
        var message = Write(new Derived { values = [1, "text", 2m], map = new() { [1] = "a" }, next = new Derived { bytes = [1, 2] } });
        Gen.Select(Gen.Int[0, message.Length - 1], Gen.Byte).Array[1, 4].Sample(changes =>
        {
            var damaged = message.ToArray();
            foreach (var (index, value) in changes)
                damaged[index] = value;
            return Record.Exception(() => Read(damaged)) is not (NullReferenceException or IndexOutOfRangeException or OutOfMemoryException);
        }, iter: 2000, threads: 1);
    }

    [Fact]
    public void OnlyKnownTypesTravel()
    {
        Assert.False(_serializer.TryGetTypeByHash(Crc32.Compute(typeof(Process).FullName!), out _));
        var exception = Assert.Throws<Exception>(() => Write(new Uri("http://localhost")));
        Assert.Equal(("Unknown type", "System.Uri"), (exception.Message, exception.Data["Type"]));
        Assert.Equal("Collection type serialization is not supported", Assert.Throws<Exception>(() => Write(new Strings())).Message);
    }

    [Fact]
    public void HistoryHoldsTheLastThirtySteps()
    {
        Read(Write(Enumerable.Repeat<object?>(null, 40).ToArray()));
        var exception = Assert.Throws<Exception>(() => Read([2]));
        Assert.Equal(Enumerable.Repeat("null", 30), exception.Data["LatestDeserializedTypes"]);

        exception = Assert.ThrowsAny<Exception>(() => Read(Write(new List<Pair> { new() })[..^1])).GetBaseException();
        Assert.Equal(
        [
            "type read: System.Collections.Generic.List`1(Foundation.Tests.Serialization.Binary.Pair)",
            "type read: Foundation.Tests.Serialization.Binary.Pair",
            "field 'second' of type System.Int32", "type read: System.Int32",
            "field 'first' of type System.Int32", "type read: System.Int32"
        ], ((string[])exception.Data["LatestDeserializedTypes"]!)[^6..]);
    }

    private static string Code(string typeName) => Convert.ToHexString(BitConverter.GetBytes(Crc32.Compute(typeName)));

    private byte[] Write(object? value)
    {
        _serializer.ClearSerializationCache();
        _serializer.WriteObject(value, new BinaryWriter(_serializer.cache));
        return _serializer.cache.ToArray();
    }

    private object? Read(byte[] bytes) => _serializer.ReadObject(new BinaryReader(new MemoryStream(bytes)));
}

public enum Severity : short
{
    Low,
    High
}

public class Base
{
    public int number;
    public object?[]? values;
}

public class Derived : Base
{
    public DateTime time;
    public byte[]? bytes;
    public Dictionary<int, string>? map;
    public HashSet<Severity>? set;
    public int? optional;
    public bool[]? flags;
    public char[]? letters;
    public Derived? next;
}

public class First
{
    public int first;
}

public class Pair : First
{
    public int second;
    public int notSent { get; set; }
}

public class Strings : Queue<string>;

public class RefusedException(string message, Exception inner) : Exception(message, inner)
{
    public int code;
}
