/*
 * Serves the game's support calls from this computer. ShowHelpCenter leads on to ShowRequestList,
 * whose sheet calls Save to write a request to a text file in the folder. Stored beside the files
 * is a count of unread receipts, which Save raises and opening the list clears.
 */
using Quarn;
using QuarnMobile.FileSystemDriver;
using QuarnMobile.Storage;

namespace Desktop;

/// <summary>What the game fills in by itself.</summary>
public sealed record SupportRequest(string subject, (long id, string value)[] fields);

/// <summary>A support desk that needs no server: its articles come with the game, and a request becomes a file for the player to pass on.</summary>
internal sealed class LocalSupport(Sheets sheets, Storage storage, string folder) : ISupporticoBridge
{
    private static readonly Value<int> _unreadReceipts = new("unreadSupportReceipts");

    private SupportRequest _request = new("", []);
    private Action<int>? _onUpdatesCount;
    private bool _isLogging;

    public event Action? onClosed;

    // there is no desk to sign in to
    public void Init(string url, string appId, string clientId) { }

    public void EnableLogging() => _isLogging = true;

    public void SetUpdatesCountCallback(Action<int> onResult) => _onUpdatesCount = onResult;

    public void GetUpdatesCount() => _onUpdatesCount?.Invoke(storage.Read(_unreadReceipts, 0));

    /// <summary>
    /// Zip stops at the shorter array. Fields with an empty value are dropped and the rest sorted
    /// by id, so the file lists them in a steady order.
    /// </summary>
    public void SetRequestParams(string subject, string[] tags, long[] customFieldIds, string[] customFieldValues) =>
        _request = new SupportRequest(subject, [.. customFieldIds.Zip(customFieldValues).Where(field => field.Second != "").Order()]);

    public void ShowHelpCenter(long[] categoryIds, string[]? labelNames) =>
        sheets.Show<HelpCenterSheet>().Open(HelpArticle.Find(categoryIds, labelNames), onWrite: ShowRequestList, onClosed);

    public void ShowRequestList()
    {
        // The names hold the time from year to second with leading zeros, so sorting them
        // backwards puts the newest first.
        var saved = Directory.Exists(folder) ? Directory.GetFiles(folder, "request-*.txt").OrderDescending() : Enumerable.Empty<string>();
        sheets.Show<RequestsSheet>().Open(_request, [.. saved], storage.Read(_unreadReceipts, 0), Save, onClosed);
        // Cleared only after the sheet has received the count, or no receipt would be marked as
        // unread.
        storage.Remove(_unreadReceipts);
    }

    private string Save(string text)
    {
        var time = sheets.frame.clock.GetLocalNow();
        // If the name for 18:15:02 is taken, 18:15:03 is tried, and so on, so an earlier request
        // isn't overwritten.
        var path = Enumerable.Range(0, int.MaxValue)
            .Select(later => Path.Combine(folder, $"request-{time.AddSeconds(later):yyyy-MM-dd-HHmmss}.txt"))
            .First(free => !File.Exists(free));
        PrivateFile.Write(path, text);
        // Raised while the list is open too, so this receipt is marked again when the list is next
        // shown.
        storage.Write(_unreadReceipts, storage.Read(_unreadReceipts, 0) + 1);
        if (_isLogging)
            sheets.engine.log.Message($"Saved a support request as {path}");
        return path;
    }
}
