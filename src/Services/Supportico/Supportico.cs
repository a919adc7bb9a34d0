using Orvex;
using QuarnMobile.PlatformOrvex;

namespace Quarn;

/// <summary>The support desk's own screens.</summary>
public interface ISupporticoBridge
{
    /// <summary>The player is back from one of the screens. Where they are a window of their own, the focus tells that too.</summary>
    event Action? onClosed;

    void Init(string url, string appId, string clientId);

    /// <param name="onResult">Answers each <see cref="GetUpdatesCount"/>, on any thread.</param>
    void SetUpdatesCountCallback(Action<int> onResult);

    void GetUpdatesCount();
    void SetRequestParams(string subject, string[] tags, long[] customFieldIds, string[] customFieldValues);
    void ShowHelpCenter(long[] categoryIds, string[]? labelNames);
    void ShowRequestList();
    void EnableLogging();
}

internal interface ISupporticoPlatform
{
    int updatesCount { get; }

    void EnableDebugLogs();
    void SetRequestParams(string subject, string[] tags, IReadOnlyDictionary<long, string> customFields);
    void ShowHelpCenter(long[] filterArticlesForCategoryIds, string[]? filterArticlesForLabelNames);
    void ShowRequestList();
}

/// <summary>The connection to the support desk, made once for as long as the engine runs.</summary>
internal sealed class Supportico
{
    private Supportico(ISupporticoBridge? bridge, string url, string appId, string clientId) => platform = bridge != null
        ? new SupporticoAndroidPlatform(bridge, url, appId, clientId, () => onUpdatesCountChanged?.Invoke())
        : new SupporticoTestPlatform(Engine.current, url);

    public event Action? onUpdatesCountChanged;

    public static Supportico? instance => PerEngine<Supportico>.instance;

    public ISupporticoPlatform platform { get; }

    public static Supportico Init(ISupporticoBridge? bridge, string url, string appId, string clientId) =>
        PerEngine<Supportico>.Create(() => new Supportico(bridge, url, appId, clientId), "Attempt to initialize Supportico twice");
}

/// <summary>For a platform without the desk's screens.</summary>
internal sealed class SupporticoTestPlatform(Engine engine, string helpUrl) : ISupporticoPlatform
{
    private string _request = "";

    public int updatesCount => 0;

    public void EnableDebugLogs() { }

    public void SetRequestParams(string subject, string[] tags, IReadOnlyDictionary<long, string> customFields) => _request =
        $"Subj:{subject}; Tags:{string.Join(',', tags)}; CustomFields:{string.Join(',', customFields.Select(field => $"{field.Key}:{field.Value}\n"))}";

    public void ShowHelpCenter(long[] filterArticlesForCategoryIds, string[]? filterArticlesForLabelNames) => engine.device.OpenAddress(helpUrl);

    public void ShowRequestList() => engine.log.Message($"Supportico.ShowRequestList. {_request}");
}
