/*
 * Passes analytics events to the server while a player connection is set, and otherwise queues
 * them in memory. SetPlayerConnection empties the queue in order. GetProcessingEvents turns what
 * is left into a storable form, which the constructor reads back in the next run. StoredValue
 * carries the types of numbers and times through that trip.
 */
using System.Globalization;
using Common.GameplayProtocols.Player.AnalyticsRpcSender;
using QuarnMobile.Analytics.Sender;
using QuarnMobile.Network.Application;

namespace Client.Services.Analytics.SenderDrivers.Rpc;

using StoredEvents = List<Dictionary<string, Dictionary<string, object?>>>;

/// <summary>Sends events over the player's connection, and keeps them while there is none.</summary>
/// <param name="storedEvents">What <see cref="GetProcessingEvents"/> gave at the last stop.</param>
public sealed class Rpc(StoredEvents? storedEvents) : ISenderDriver, IRpcSenderInitializer
{
    /// <summary>
    /// Null gives an empty queue.
    /// </summary>
    private readonly List<(string name, Dictionary<string, object?> pairs)> _events =
        [.. (storedEvents ?? []).SelectMany(entry => entry).Select(stored => (stored.Key, Map(stored.Value, StoredValue.Unwrap)))];

    private IServer.ISender? _serverRpcSender;

    public void AddEvent(string eventName, IReadOnlyDictionary<string, object?> eventParams)
    {
        // ToDictionary makes a copy, so a waiting event doesn't change when the caller reuses its
        // dictionary.
        if (_serverRpcSender != null)
            _serverRpcSender.AddAnalyticsEvent(eventName, eventParams.ToDictionary());
        else
            _events.Add((eventName, eventParams.ToDictionary()));
    }

    public void SetPlayerConnection(IRpcConnection rpcConnection)
    {
        _serverRpcSender = rpcConnection.GetSender<IServer.ISender>();
        foreach (var (name, pairs) in _events)
            _serverRpcSender.AddAnalyticsEvent(name, pairs);
        // Without this the same events would go out again with the next connection and be stored
        // at the stop.
        _events.Clear();
    }

    public void RemovePlayerConnection() => _serverRpcSender = null;

    /// <summary>
    /// One single-key dictionary per event, so that the order and repeated names survive.
    /// </summary>
    public StoredEvents GetProcessingEvents() =>
        _events.ConvertAll(waiting => new Dictionary<string, Dictionary<string, object?>> { [waiting.name] = Map(waiting.pairs, StoredValue.Wrap) });

    // events go at once or wait for a connection: there is nothing to time and nothing to stop
    void ISenderDriver.SetFlushMaxInterval(TimeSpan interval) { }

    void ISenderDriver.Deinitialize() { }

    private static Dictionary<string, object?> Map(Dictionary<string, object?> pairs, Func<object?, object?> convert) =>
        pairs.ToDictionary(pair => pair.Key, pair => convert(pair.Value));
}

/// <summary>A number or a time with its kind, which plain JSON would forget.</summary>
public sealed class StoredValue(TypeCode kind, string text)
{
    public readonly int kind = (int)kind;
    public readonly string text = text;

    /// <summary>
    /// The int 5 becomes kind 9 (Int32) with the text "5", and Unwrap makes an int of it again.
    /// DateTime is itself IConvertible, so its arm must come first. Strings, bools and null pass
    /// unchanged.
    /// </summary>
    public static object? Wrap(object? value) => value switch
    {
        DateTime time => new StoredValue(TypeCode.DateTime, time.ToString("O")),
        IConvertible number and not (string or bool) => new StoredValue(number.GetTypeCode(), number.ToString(CultureInfo.InvariantCulture)),
        _ => value,
    };

    /// <summary>
    /// RoundtripKind reads back what the "O" format wrote, so a UTC time stays UTC.
    /// </summary>
    public static object? Unwrap(object? value) => value switch
    {
        StoredValue { kind: (int)TypeCode.DateTime } time => DateTime.Parse(time.text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind),
        StoredValue number => Convert.ChangeType(number.text, (TypeCode)number.kind, CultureInfo.InvariantCulture),
        _ => value,
    };
}
