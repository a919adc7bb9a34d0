/*
 * Covers turning an exception into a serialisable snapshot, cutting long stack traces, and
 * replacing an exception through an optional overrider. ExceptionInfo copies the message, trace,
 * data and inner exceptions, and the truncation helpers keep a trace within its limit, marker
 * included.
 */
using Common.ExceptionOverrider;
using QuarnMobile.Exceptions;

namespace Foundation.Tests.Exceptions;

public class ExceptionInfoTests
{
    [Fact]
    public void SnapshotHoldsTheChainWithSerialisableDetails()
    {
        var exception = new InvalidOperationException("", new Exception("inner"))
        {
            Data =
            {
                ["list"] = new[] { 1, 2 },
                ["enum"] = DayOfWeek.Friday,
                [3] = new Dictionary<int, object> { [1] = new[] { "a" } },
                ["time"] = TimeSpan.FromSeconds(1)
            }
        };
        var info = new ExceptionInfo(exception, 2048);

        // An empty message is replaced by the type name, and an exception that was never thrown
        // gets an empty trace instead of null.
        Assert.Equal((nameof(InvalidOperationException), "inner", ""), (info.message, info.inner!.message, info.stackTrace));
        Assert.Equal(typeof(InvalidOperationException), info.GetExceptionType());
        // Arrays become JSON text and enums their names, while a TimeSpan is kept as it is. Keys
        // turn into strings at both levels.
        Assert.Equal(("[1,2]", "Friday", TimeSpan.FromSeconds(1)), (info.data!["list"], info.data["enum"], info.data["time"]));
        Assert.Equal(new Dictionary<string, object?> { ["1"] = "[\"a\"]" }, info.data["3"]);
        Assert.Null(info.inner.data);
    }

    /// <summary>
    /// The marker takes 11 characters, so a limit of 20 leaves 9 digits. A text of exactly 30 fits
    /// a limit of 30 and stays whole.
    /// </summary>
    [Theory]
    [InlineData(20, "012345678<truncated>")]
    [InlineData(30, "012345678901234567890123456789")]
    public void TraceIsCutToTheLength(int maxLength, string expected) =>
        Assert.Equal(expected, new ExceptionInfo("", "012345678901234567890123456789", maxLength).stackTrace);

    [Fact]
    public void LengthMustHoldTheMarker()
    {
        // A limit must exceed the marker's length, even for a trace short enough to need no cut.
        var exception = Assert.Throws<ArgumentException>(() => TruncationHelpers.TruncateStackStace("trace", 11));
        Assert.Equal((11, "<truncated>"), (exception.Data["MaxLength"], exception.Data["TruncationMarker"]));
        Assert.Equal("trace", Truncation.Truncate("trace and more", 5, null));
    }

    [Fact]
    public void CallerRecognisesItsOwnException()
    {
        var baseException = new Exception();
        // The extension method is called on a null overrider and hands back the same exception.
        Assert.Same(baseException, default(IOverrider).OverrideIfNotNullExtension(baseException));
        Assert.Equal("id", Assert.IsType<MarkedException>(new Overrider("id").OverrideIfNotNullExtension(baseException)).guid);
    }
}
