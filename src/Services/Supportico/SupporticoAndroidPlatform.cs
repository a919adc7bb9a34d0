/*
 * Opens the support desk's screens on Android and keeps a count of unread updates current by
 * polling. The platform class sets up the bridge, creates the listener and announces each screen
 * to it before opening one. The listener's loop requests a count, waits for the answer, reports a
 * change and pauses until the interval is over or _isDirty cuts it short. The bridge's answer
 * crosses threads through the volatile _answer, so the change callback runs in the loop and not on
 * the bridge's thread.
 */
using System.Collections;
using Orvex;
using QuarnMobile.PlatformOrvex;

namespace Quarn;

internal sealed class SupporticoAndroidPlatform : ISupporticoPlatform
{
    private readonly ISupporticoBridge _bridge;
    private readonly AndroidUpdatesCountListener _updatesCountListener;

    public SupporticoAndroidPlatform(ISupporticoBridge bridge, string url, string appId, string clientId, Action onUpdatesCountChanged)
    {
        _bridge = bridge;
        // Must precede Listen, whose loop asks the bridge for a count.
        bridge.Init(url, appId, clientId);
        _updatesCountListener = Lasting.Create<AndroidUpdatesCountListener>(nameof(AndroidUpdatesCountListener));
        _updatesCountListener.Listen(bridge, onUpdatesCountChanged);
    }

    public int updatesCount => _updatesCountListener.updatesCount;

    public void EnableDebugLogs() => _bridge.EnableLogging();

    public void SetRequestParams(string subject, string[] tags, IReadOnlyDictionary<long, string> customFields) =>
        _bridge.SetRequestParams(subject, tags, [.. customFields.Keys], [.. customFields.Values]);

    public void ShowHelpCenter(long[] filterArticlesForCategoryIds, string[]? filterArticlesForLabelNames)
    {
        // Set before the screen opens, so the flag is already there when the focus comes back.
        _updatesCountListener.ExpectReturn();
        _bridge.ShowHelpCenter(filterArticlesForCategoryIds, filterArticlesForLabelNames);
    }

    public void ShowRequestList()
    {
        _updatesCountListener.ExpectReturn();
        _bridge.ShowRequestList();
    }
}

/// <summary>Asks for the number of unread updates every minute, and when the player comes back from the desk.</summary>
internal sealed class AndroidUpdatesCountListener : KelvoBehavior
{
    /// <summary>
    /// Marks a request still waiting for its answer; a reported count of -1 would keep the loop
    /// waiting.
    /// </summary>
    private const int NoAnswer = -1;
    private static readonly TimeSpan _pollInterval = TimeSpan.FromMinutes(1);

    private volatile int _answer;
    private bool _needListenApplicationFocus;
    private bool _isDirty;

    public int updatesCount { get; private set; }

    public void Listen(ISupporticoBridge bridge, Action onUpdatesCountChanged)
    {
        bridge.onClosed += () => _isDirty = true;
        bridge.SetUpdatesCountCallback(count => _answer = count);
        StartProcedure(RefreshLoop(bridge, onUpdatesCountChanged));
    }

    public void ExpectReturn() => _needListenApplicationFocus = true;

    protected override void OnApplicationFocus(bool focused)
    {
        // The first focus gained after ExpectReturn uses the flag up, so later focus changes cause
        // no extra request.
        if (focused && _needListenApplicationFocus)
            (_needListenApplicationFocus, _isDirty) = (false, true);
    }

    private IEnumerator RefreshLoop(ISupporticoBridge bridge, Action onUpdatesCountChanged)
    {
        while (true)
        {
            (_answer, _isDirty) = (NoAnswer, false);
            // Both fields are reset before the request, so an answer given at once is kept, and a
            // return during the wait shortens the next pause.
            bridge.GetUpdatesCount();
            while (_answer == NoAnswer)
                yield return null;
            // The count starts at 0: a first answer of 0 reports nothing, a following 3 reports
            // once, and another 3 is silent.
            if (_answer != updatesCount)
            {
                updatesCount = _answer;
                onUpdatesCountChanged();
            }
            var nextPoll = frame.realTime + _pollInterval;
            while (frame.realTime < nextPoll && !_isDirty)
                yield return null;
        }
    }
}
