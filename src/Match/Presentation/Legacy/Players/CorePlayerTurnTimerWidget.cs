/*
 * Draws the time left as a ring and, below ten seconds, also as a number that beats once per
 * second. The owner calls Fill at the start of a turn and Refresh with the time left from then on;
 * OnUpdate only advances the two transitions, _appeared for the ring's growth and _urgency for its
 * colour and the number's opacity. Enabling the widget resets both.
 */
using System.Numerics;
using Art.Table;
using Orvex;
using QuarnMobile.MathHelpers;
using QuarnMobile.Ui.GuiElemetns;
using Ui.Templates;

namespace Client.Core.Players;

/// <summary>How much time a player has left. The last seconds are counted.</summary>
public sealed partial class CorePlayerTurnTimerWidget : KelvoBehavior
{
    private const float AppearingSeconds = .3f;
    private const float ColorSeconds = .2f;
    private const float BeatSeconds = .18f;
    private const float BeatGrowth = .08f;

    private readonly int _showTimeStartAtSeconds = 10;
    private readonly Color _muchTimeColor = Signal.honey.ToColor();
    private readonly Color _littleTimeColor = Signal.red.ToColor();

    private CanvasGroup _timeTextGo;
    private Text _timeText;
    private TurnRingPicture _fill;
    private TimeSpan _totalTime;
    private int _shownSeconds;
    private float _appeared;
    private float _urgency;

    public bool isLittleTimeLeft { get; private set; }

    /// <summary>
    /// Must come before the first Refresh from outside, as the total is the divisor there and has
    /// to be above zero.
    /// </summary>
    public void Fill(TimeSpan totalTime)
    {
        _totalTime = totalTime;
        isLittleTimeLeft = false;
        Refresh(totalTime);
    }

    public void Refresh(TimeSpan timeLeft)
    {
        var seconds = (float)timeLeft.TotalSeconds;
        isLittleTimeLeft = seconds < _showTimeStartAtSeconds;
        // Multiplied by the eased _appeared, so the ring grows from nothing to its true share
        // during the first .3 s.
        _fill.fillAmount = seconds / (float)_totalTime.TotalSeconds * Easings.OutQuad(_appeared);
        // Rounded up: 9.2 s left shows 10, and .4 s shows 1. Zero stands for no countdown, and at
        // exactly 10 s there is none yet.
        var shownSeconds = isLittleTimeLeft ? (int)MathF.Ceiling(seconds) : 0;
        if (shownSeconds == _shownSeconds)
            return;
        _shownSeconds = shownSeconds;
        if (isLittleTimeLeft)
            Count();
    }

    protected override void OnEnabled()
    {
        isLittleTimeLeft = false;
        _shownSeconds = 0;
        _appeared = _urgency = 0;
        ShowUrgency();
    }

    protected override void OnUpdate()
    {
        _appeared = MathF.Min(_appeared + frame.unscaledDeltaTime / AppearingSeconds, 1);
        var target = isLittleTimeLeft ? 1 : 0;
        // The exact comparison works because the clamp below ends on precisely 0 or 1.
        if (_urgency == target)
            return;
        // The bracket gives +1 or -1, so the same line fades both ways. A frame of .05 s moves it
        // by .25.
        _urgency = Floats.Clamp(_urgency + (target * 2 - 1) * frame.unscaledDeltaTime / ColorSeconds, 0, 1);
        ShowUrgency();
    }

    private void ShowUrgency()
    {
        _fill.color = Color.Lerp(_muchTimeColor, _littleTimeColor, _urgency);
        _timeTextGo.alpha = _urgency;
    }

    private void Count()
    {
        _timeText.text = $"{_shownSeconds}";
        // Ends a beat still running, so that two don't set the scale at once. The sine rises and
        // falls within one beat: the scale goes from 1 to 1.08 and back.
        StopProcedures();
        StartProcedure(new Tween(static t => MathF.Sin(t * MathF.PI)).Play(BeatSeconds,
            swell => _timeText.rect.localScale = new Vector3(new Vector2(1 + BeatGrowth * swell), 1)));
    }
}
