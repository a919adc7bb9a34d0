/*
 * Collects events from games in a database table and shows them to the operator. They come in two
 * ways, as a batch posted to /analytics or one by one through AnalyticsRpcSender, and both end in
 * Store. Store filters, inserts and then trims the table. Find reads the events back, and Forget
 * removes those of one account.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using QuarnMobile.Monitoring.Log;

namespace LocalServer.Features;

/// <summary>The newest events that games have reported, each once.</summary>
public sealed class Analytics : Service
{
    private const int KeptEvents = 10_000;

    /// <summary>Of one event, so that all of them fit on any disk.</summary>
    private const int MaxLength = 10_000;

    /// <summary>
    /// Keys within an event's JSON. Store copies the id and the name into columns of their own,
    /// while the player stays in the JSON, where Forget looks for it.
    /// </summary>
    private const string Id = "event_id";
    private const string Name = "event_name";
    private const string Player = "public_player_id";

    private readonly Database _database;
    private readonly ILogger _logger;
    private readonly Accounts _accounts;

    public Analytics(Server server)
    {
        (_database, _logger, _accounts) = (server.database, server.options.logger, server.accounts);
        // The unique id lets the insert in Store skip an event that was sent twice. SQLite doesn't
        // count nulls as equal, so events without an id don't displace each other. The number
        // rises with each insert and gives the order of age.
        _database.Execute($"CREATE TABLE IF NOT EXISTS events (number INTEGER PRIMARY KEY, id TEXT UNIQUE, name TEXT, parameters TEXT NOT NULL)");
        server.web.Map("POST", "/analytics", TakeBatch);
    }

    /// <summary>The parameters of all events, or of all of one name, the oldest first.</summary>
    public List<JsonObject> Find(string? name = null) => _database
        .Query<string>($"SELECT parameters FROM events WHERE {name} IS NULL OR name = {name} ORDER BY number")
        .ConvertAll(parameters => JsonNode.Parse(parameters)!.AsObject());

    /// <summary>
    /// Find sorts by age, so the last ones are the newest; they are shown oldest first, one JSON
    /// object to a line.
    /// </summary>
    [Command("shows the newest events that games have reported")]
    public string Events(int count = 20, string? name = null) => string.Join('\n', Find(name).TakeLast(count).Select(found => found.ToJsonString()));

    internal void Forget(Account account) => _database.Execute($"DELETE FROM events WHERE parameters ->> {Player} = {account.publicId}");

    internal void Take(string name, Dictionary<string, object?>? parameters)
    {
        // The name is set first, so a parameter with the key event_name would replace it.
        var written = new JsonObject { [Name] = name };
        // Null parameters count as none. ToJson turns NaN and infinities into null, since JSON has
        // no numbers for them, and times into Unix seconds.
        foreach (var (key, value) in parameters ?? [])
            written[key] = ToJson(value);
        Store(written);
    }

    /// <summary>As a batch would have it.</summary>
    private static JsonNode? ToJson(object? value) => value switch
    {
        null => null,
        float number when !float.IsFinite(number) => null,
        double number when !double.IsFinite(number) => null,
        bool or int or uint or long or float or double => JsonSerializer.SerializeToNode(value),
        DateTime time => new DateTimeOffset(time.ToUniversalTime()).ToUnixTimeSeconds(),
        _ => value.ToString()
    };

    private WebResponse TakeBatch(WebRequest request)
    {
        try
        {
            // Events are stored as the loop reaches them. One without parameters ends the loop,
            // but those before it are already stored.
            foreach (var sent in JsonSerializer.Deserialize<Batch>(request.body)?.events ?? throw new JsonException("It has no events"))
                Store(sent?.meta ?? throw new JsonException("An event has no parameters"));
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or InvalidOperationException)
        {
            // the game would send a refused batch again for ever
            _logger.Log(Severity.Warning, new LogData($"A batch of events is malformed: {exception.Message}"));
        }
        // A malformed batch gets the same empty answer as a good one.
        return WebResponse.Empty();
    }

    private void Store(JsonObject parameters)
    {
        // the game of a deleted profile still sends what it had not sent before
        if (parameters[Player]?.ToString() is { } publicId && _accounts.Find(publicId)?.Get<Access>().state.isAnonymized == true)
            return;
        // A missing id or name is stored as null. An event without a name turns up only when Find
        // is called without one.
        var (id, name, text) = (parameters[Id]?.ToString(), parameters[Name]?.ToString(), parameters.ToJsonString());
        // Counted in characters of the written JSON; a longer event is dropped whole, since a cut
        // one couldn't be parsed again.
        if (text.Length > MaxLength)
            return;
        _database.Execute($"INSERT OR IGNORE INTO events (id, name, parameters) VALUES ({id}, {name}, {text})");
        // With 10,250 as the highest number, all up to 250 go and 251 to 10,250 stay. The limit
        // goes by numbers, so gaps left by Forget can make the rows fewer.
        _database.Execute($"DELETE FROM events WHERE number <= (SELECT max(number) FROM events) - {KeptEvents}");
    }

    /// <summary>
    /// The shape of a posted batch. Each part may be null because the JSON may leave it out;
    /// TakeBatch checks for that.
    /// </summary>
    private sealed record Batch(Batch.Event?[]? events)
    {
        public sealed record Event(JsonObject? meta);
    }
}

/// <summary>The way of a game that reports over its connection.</summary>
public sealed class AnalyticsRpcSender(Analytics analytics) : Feature, IServes<Wire.AnalyticsRpcSender.IServer>
{
    public void AddAnalyticsEvent(string name, Dictionary<string, object?> parametersPairs) => analytics.Take(name, parametersPairs);
}
