using Art.Theme;
using Client.Ui.Views;
using Common.Localization;
using Orvex;
using TextFormatting;
using Ui.Templates;

namespace Client.Ui;

public sealed class CountdownTimerContext
{
    public required IDynamicDataProvider<TimeSpan> timeLeftProvider;
}

/// <summary>The time left, after the sign of a clock; nothing once it is up. A clip on its object is played at each launch.</summary>
/// <param name="withRow">What it stands in, such as a plate with words, goes with it.</param>
public sealed class TimerWidget(TextStyle style, bool hasSign = true, bool withRow = false) : KelvoBehavior
{
    private Text _timeText;
    private CountdownTimerContext? _countdownTimerContext;
    private long? _shownSeconds;

    public TimerWidget() : this(Parts.SmallNumber) { }

    private CanvasGroup group => field ??= (withRow ? sceneObject.parent! : sceneObject).GetOrAdd<CanvasGroup>();

    public void Launch(IDynamicDataProvider<TimeSpan> timeLeft) => Launch(new CountdownTimerContext { timeLeftProvider = timeLeft });

    public void Launch(CountdownTimerContext context)
    {
        _countdownTimerContext = context;
        GetComponent<ClipPlayer>()?.Play();
    }

    /// <summary>Without a time it is not there.</summary>
    public void Show(IDynamicDataProvider<TimeSpan>? timeLeft)
    {
        sceneObject.SetActive(timeLeft != null);
        if (timeLeft != null)
            Launch(timeLeft);
    }

    public void SetTimeLeft(TimeSpan timeLeft)
    {
        var seconds = (long)timeLeft.TotalSeconds;
        if (seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        Helpers.SetText(_timeText, timeLeft, LocalizationContainer.timePostfixes!);
        group.alpha = _timeText.text == "" ? 0 : 1;
    }

    protected override void OnLateUpdate()
    {
        if (_countdownTimerContext != null)
            SetTimeLeft(_countdownTimerContext.timeLeftProvider.value);
    }

    protected override Node Build() => hasSign ? Parts.Timer(out _timeText, style) : Parts.Text("", style).As(out _timeText);
}

public static class Helpers
{
    /// <summary>The two largest units; nothing once the time is up.</summary>
    public static void SetText(Text text, TimeSpan timeSpan, ITimePostfixes timePostfixes)
    {
        using var _ = StringBuilderPool.Get(out var builder);
        text.text = TimeHelpers.FormatWithTwoNumbers(timeSpan, timePostfixes, builder);
    }
}
