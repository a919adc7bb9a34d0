using Common.Localization;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Widgets;

/// <summary>Counts down to a moment by the device's clock. What the server times is shown by a <see cref="TimerWidget"/>.</summary>
public sealed class Timer(bool animateIcon = false) : KelvoBehavior
{
    private Text _timeText;
    private DateTime? _finishTime;

    public void Prepare(DateTime finishTime) => _finishTime = finishTime;

    protected override void OnUpdate()
    {
        if (_finishTime is { } finishTime)
            Helpers.SetText(_timeText, finishTime - frame.clock.GetUtcNow().UtcDateTime, LocalizationContainer.timePostfixes!);
    }

    protected override Node Build() => Row(
        animateIcon ? Icon("clock", 30).With<Breathing>() : Sign("time", 24), Text("", SmallNumber).As(out _timeText)).Spacing(Art.Theme.Space.Small);
}
