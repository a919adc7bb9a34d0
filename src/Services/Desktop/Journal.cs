/*
 * Appends events as JSON lines to a local file instead of sending them out. JournalPush and
 * JournalAttribution implement the two service interfaces and hand what they get to Journal.Write,
 * labelled "push" or "attribution". JournalPush drops events until EnableAnalyticsCollection is
 * called. JournalAttribution needs Initialize before Start or GenerateInviteLink, since both call
 * the stored callbacks. An I/O or access error while writing ends as a warning in the log, so the
 * game goes on without that entry.
 */
using System.Text;
using System.Text.Json;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.FileSystemDriver;
using QuarnMobile.Pushmetry;
using QuarnMobile.Pushmetry.Analytics;
using QuarnMobile.TrackWell;

namespace Desktop;

/// <summary>One line for each event that a phone would send to an outside service. When it is full, its older half goes.</summary>
internal sealed class Journal(string path, Engine engine)
{
    public const int MaxBytes = 1_000_000;

    public void Write(string service, string name, object values)
    {
        // The serializer escapes line breaks inside strings, so one event stays one line. By
        // default it escapes non-ASCII characters too, so each character of this text is one byte.
        var line = Encoding.UTF8.GetBytes(JsonSerializer.Serialize(new { utc = engine.frame.utcNow, service, name, values }) + "\n");
        try
        {
            if (File.Exists(path) && new FileInfo(path).Length + line.Length > MaxBytes)
            {
                // With 999,990 bytes on disk and a line of 50, the sum passes the limit: the last
                // 500,000 characters are kept, then cut after their first line break so that the
                // file doesn't begin inside an entry. The smaller number is taken because a very
                // long line can lead here while the file is still shorter than the half.
                var newer = File.ReadAllText(path)[^int.Min(MaxBytes / 2, (int)new FileInfo(path).Length)..];
                PrivateFile.Write(path, newer[(newer.IndexOf('\n') + 1)..]);
            }
            using var file = PrivateFile.Open(path, FileMode.Append);
            file.Write(line);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            engine.log.Warning($"The event {name} was not written down: {exception.Message}");
        }
    }
}

/// <summary>There is no push service here, so there is no token either.</summary>
internal sealed class JournalPush(Journal journal) : IPushmetrySdk
{
    private bool _isCollecting;

    public IAsyncOperation<bool> CheckAndFixDependencies() => Operations.Of(() => true);

    public IAsyncOperation<string> RequestToken() => Operations.Of<string>(() => throw new NotSupportedException("A desktop has no push service"));

    public void EnableAnalyticsCollection() => _isCollecting = true;

    /// <summary>
    /// Parameter names must differ within one event, as ToDictionary throws on a duplicate.
    /// </summary>
    public void LogEvent(string name, Parameter[] parameters)
    {
        if (_isCollecting)
            journal.Write("push", name, parameters.ToDictionary(parameter => parameter.name, parameter => parameter.value));
    }

    public string GetName(BuiltInEventFactory.Name name) => name switch
    {
        BuiltInEventFactory.Name.TutorialBegin => "lesson_started",
        BuiltInEventFactory.Name.TutorialComplete => "lesson_finished",
        BuiltInEventFactory.Name.EarnVirtualCurrency => "currency_earned",
        _ => "currency_spent",
    };

    public string GetName(BuiltInParameter.Name name) => name switch
    {
        BuiltInParameter.Name.VirtualCurrencyName => "kind",
        BuiltInParameter.Name.Value => "amount",
        BuiltInParameter.Name.ItemId => "product",
        BuiltInParameter.Name.Currency => "money",
        _ => "transaction",
    };
}

/// <summary>Nobody advertised this install and nobody was invited to it.</summary>
internal sealed class JournalAttribution(Journal journal) : ITrackWellSdk
{
    private ITrackWellCallbacks _callbacks = null!;
    /// <summary>
    /// Null until the game sets it; entries written before that carry a null user.
    /// </summary>
    private string? _userId;

    public void Initialize(string devKey, string appId, ITrackWellCallbacks callbacks) => _callbacks = callbacks;

    public void SetCustomerUserId(string userId) => _userId = userId;

    /// <summary>
    /// The callback runs inside this call, so its receiver must be ready before Start returns.
    /// </summary>
    public void Start() => _callbacks.OnConversionDataSuccess("""{"af_status": "Organic"}""");

    public string GetDeviceId() => "this computer";

    public void SendEvent(string eventName, IReadOnlyDictionary<string, string> eventValues) => Write(eventName, eventValues);

    public void LogAdRevenue(AdRevenue adRevenue) => Write("ad_revenue", adRevenue);

    public void GenerateInviteLink(string templateId, IReadOnlyDictionary<string, string> parameters) =>
        _callbacks.OnInviteLinkGeneratedFailure("No link can lead to this computer");

    // there is no consent to pass on and no uninstall to notice
    public void EnableTcfDataCollection() { }

    public void SetUninstallToken(string token) { }

    private void Write(string name, object values) => journal.Write("attribution", name, new { user = _userId, values });
}
