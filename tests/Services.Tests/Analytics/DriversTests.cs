/*
 * Sends one set of values of many kinds through the analytics drivers. The tests check the exact
 * JSON of a batch, that an event which can't be written doesn't take others with it, and that
 * values come back from disk with their types.
 */
using System.Globalization;
using Client.Services.Analytics.SenderDrivers.Rpc;
using Client.Services.LocalStorage;
using QuarnMobile.Analytics.SenderDrivers.Http;

namespace Services.Tests.Analytics;

public sealed class DriversTests : ServiceTest
{
    /// <summary>
    /// Picked for their edges: text that needs escaping, a null, a number beyond 32 bits, a NaN and
    /// a time.
    /// </summary>
    private static readonly Dictionary<string, object?> _values = new()
    {
        ["text"] = "\"é\n",
        ["none"] = null,
        ["flag"] = true,
        ["whole"] = -7,
        ["large"] = 5_000_000_000,
        ["part"] = 1.5f,
        ["nan"] = double.NaN,
        ["time"] = DateTime.UnixEpoch.AddSeconds(65),
    };

    [Fact]
    public void ABatchIsWrittenTheSameInEveryCulture()
    {
        // The invariant culture is read-only, hence the clone. A decimal comma and a typographic
        // minus would spoil the JSON if the formatter used the current culture.
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (culture.NumberFormat.NumberDecimalSeparator, culture.NumberFormat.NegativeSign) = (",", "−");
        CultureInfo.CurrentCulture = culture;
        var formatter = new Formatter("pool");

        // The null value is left out, NaN is written as null, and the time becomes 65, its seconds
        // since the Unix epoch.
        Assert.Equal(
            """{"events":[{"event":"shot","offset":0,"meta":{"event_name":"shot","text":"\"\u00e9\n","flag":true,"whole":-7,"large":5000000000,"part":1.5,"nan":null,"time":65}}],"project":"pool"}""",
            formatter.FormatBatch([formatter.FormatEvent("shot", _values)]));
    }

    [Fact]
    public void AnEventThatCannotBeWrittenIsDroppedAlone()
    {
        var driver = new QuarnMobile.Analytics.SenderDrivers.Http.Http("url", "pool", new Http.FakeHttpClient(), timer, processor, 100, null, 1, null, this, default);

        // A TimeSpan is a type the formatter can't write; the failure is logged once.
        driver.AddEvent("bad", new Dictionary<string, object?> { ["span"] = TimeSpan.Zero });
        driver.AddEvent("good", _values);

        Assert.Equal(["good"], driver.GetProcessingEvents().Keys);
        Assert.Contains("Http batch failed", Assert.Single(logged));
    }

    [Fact]
    public void EventsThatWaitForAConnectionKeepTheKindsOfTheirValuesOnDisk()
    {
        var driver = new Rpc(null);
        driver.AddEvent("shot", _values);
        disk.Open().Write(Schema.unsentRpcEvents, driver.GetProcessingEvents());

        // The disk is opened again, so the values come from what was written and not from memory.
        var stored = Assert.Single(disk.Open().Read(Schema.unsentRpcEvents, null)!)["shot"];

        // Boxed values are equal only if their types match, so an int that came back as a long
        // would fail.
        Assert.Equal(_values, stored.ToDictionary(pair => pair.Key, pair => StoredValue.Unwrap(pair.Value)));
    }
}
