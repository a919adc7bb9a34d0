/*
 * Draws the time left as a shrinking ring and counts the last seconds over the player's picture.
 * The owner calls Prepare once and then Refresh with each new time; the widget keeps no clock for
 * the turn. OnUpdate only runs the animations: the ring's growth, the change of colour and the
 * fade on leaving. Hiding is therefore finished by OnUpdate, some frames after SetShown.
 */
using System.Numerics;
using Art.Table;
using Common.Core.Hud;
using Orvex;
using QuarnMobile.MathHelpers;
using QuarnMobile.Ui.GuiElemetns;
using Ui.Templates;

namespace Common.Core.Pool8.UI;

/// <summary>How much time a player has left. The last seconds are counted.</summary>
public partial class ParticipantTurnTimerWidget : KelvoBehavior
{
    private const float AppearingSeconds = .3f;
    private const float LeavingSeconds = .15f;
    private const float ColorSeconds = .2f;
    private const float BeatSeconds = .18f;
    private const float BeatGrowth = .08f;

    private readonly int _showTimeStartAtSeconds = 10;
    private readonly Color _muchTimeColor = Signal.honey.ToColor();
    private readonly Color _littleTimeColor = Signal.red.ToColor();

    private CanvasGroup _group;
    private CanvasGroup _timeTextGo;
    private Text _timeText;
    private TurnRingPicture _fill;
    private TimeSpan _totalTime;
    private float _partLeft;
    private bool _isConnected;
    /// <summary>
    /// 0 while nothing is counted.
    /// </summary>
    private int _shownSeconds;
    /// <summary>
    /// From 0 to 1: how far the ring has grown in since the object was enabled.
    /// </summary>
    private float _appeared;
    /// <summary>
    /// From 0 to 1: blends the ring's colour and the countdown's alpha.
    /// </summary>
    private float _urgency;
    private bool _isShown;

    public bool isLittleTimeLeft { get; private set; }

    public void Prepare(TimeSpan totalTime, TimeSpan timeLeft, bool needShow, bool isConnected)
    {
        _totalTime = totalTime;
        _isConnected = isConnected;
        // Before Refresh, because enabling the object runs OnEnabled, which would reset what
        // Refresh has set.
        SetShown(needShow);
        Refresh(timeLeft);
    }

    /// <summary>What has been seen fades before it goes.</summary>
    public void SetShown(bool isShown)
    {
        _isShown = isShown;
        if (isShown)
            _group.alpha = 1;
        // A timer that was never seen goes off at once. Otherwise the object stays active so that
        // OnUpdate can call Leave. If it is shown again during the fade, the alpha is restored and
        // the ring goes on from where it was.
        if (isShown || _appeared == 0)
            sceneObject.SetActive(isShown);
    }

    public void Refresh(TimeSpan timeLeft)
    {
        var seconds = (float)timeLeft.TotalSeconds;
        isLittleTimeLeft = seconds < _showTimeStartAtSeconds;
        // The share of the total from Prepare, which has to be above zero.
        _partLeft = seconds / (float)_totalTime.TotalSeconds;
        ShowFill();
        _timeTextGo.sceneObject.SetActive(isLittleTimeLeft && _isConnected);
        // Rounded up: 9.2 seconds show as 10 and 9.0 as 9, so 0 appears only when the time is up.
        var shownSeconds = isLittleTimeLeft ? (int)MathF.Ceiling(seconds) : 0;
        // Refresh may come many times a second; the text and the beat change only with the whole
        // number.
        if (shownSeconds == _shownSeconds)
            return;
        _shownSeconds = shownSeconds;
        if (isLittleTimeLeft)
            Count();
    }

    /// <summary>Nobody is hurried who can't play; shows with the next refresh.</summary>
    public void SetConnected(bool isConnected) => _isConnected = isConnected;

    protected override void OnEnabled()
    {
        isLittleTimeLeft = false;
        // Makes the next refresh in the last seconds count again, even if the number is the same
        // as before.
        _shownSeconds = 0;
        _appeared = _urgency = 0;
        ShowUrgency();
    }

    protected override void OnUpdate()
    {
        if (!_isShown)
        {
            Leave();
            return;
        }
        if (_appeared < 1)
        {
            // Unscaled time keeps the animation's pace whatever the game's time scale.
            _appeared = MathF.Min(_appeared + frame.unscaledDeltaTime / AppearingSeconds, 1);
            ShowFill();
        }
        var target = isLittleTimeLeft ? 1 : 0;
        // An exact comparison works because the clamp below ends on exactly 0 or 1.
        if (_urgency == target)
            return;
        // The factor is 1 towards urgent and -1 back. A frame of .05 seconds moves it by .25, so
        // the full change takes .2 seconds.
        _urgency = Floats.Clamp(_urgency + (target * 2 - 1) * frame.unscaledDeltaTime / ColorSeconds, 0, 1);
        ShowUrgency();
    }

    private void Leave()
    {
        _group.alpha -= frame.unscaledDeltaTime / LeavingSeconds;
        // Switching the object off also ends these updates; enabling it again starts from
        // OnEnabled.
        if (_group.alpha <= 0)
            sceneObject.SetActive(false);
    }

    /// <summary>
    /// Multiplies time by growth: with .4 left and _appeared at .5, the easing gives .75 and the
    /// ring is filled to .3.
    /// </summary>
    private void ShowFill() => _fill.fillAmount = _partLeft * Easings.OutQuad(_appeared);

    private void ShowUrgency()
    {
        _fill.color = Color.Lerp(_muchTimeColor, _littleTimeColor, _urgency);
        _timeTextGo.alpha = _urgency;
    }

    private void Count()
    {
        _timeText.text = $"{_shownSeconds}";
        // The text is set even while inactive, but the beat needs an active object to run on.
        if (!isActiveAndEnabled)
            return;
        // Ends a beat still under way, so that two don't set the scale at once.
        StopProcedures();
        // The sine goes from 0 to 1 and back, so the number swells to 1.08 and ends at its normal
        // size.
        StartProcedure(new Tween(static t => MathF.Sin(t * MathF.PI)).Play(BeatSeconds,
            swell => _timeText.rect.localScale = new Vector3(new Vector2(1 + BeatGrowth * swell), 1)));
    }
}
