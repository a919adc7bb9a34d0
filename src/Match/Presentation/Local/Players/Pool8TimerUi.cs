using Common.Core.Configuration;
using Orvex;
using QuarnMobile.SoundManager;

namespace Client.Core.Players;

/// <summary>Shows the time of whoever is on turn, and lets the local player hear that it ends.</summary>
public sealed class Pool8TimerUi : KelvoBehavior
{
    private Billiard8Pool _billiard8Pool = null!;
    private CorePlayerTurnTimerWidget _playerTimerWidget = null!;
    private CorePlayerTurnTimerWidget _opponentTimerWidget = null!;
    private ISound? _countdownSound;
    private bool _show;

    private CorePlayerTurnTimerWidget shownWidget => _billiard8Pool.IsLocalPlayerTurn() ? _playerTimerWidget : _opponentTimerWidget;

    private TimeSpan totalTime => TimeSpan.FromSeconds(_billiard8Pool.controlMaxTimeSeconds[_billiard8Pool.currentPlayerIndex]);

    public void SetUp(CorePlayerTurnTimerWidget playerTimerWidget, CorePlayerTurnTimerWidget opponentTimerWidget)
        => (_playerTimerWidget, _opponentTimerWidget) = (playerTimerWidget, opponentTimerWidget);

    protected override void OnStarted()
    {
        _billiard8Pool = Billiard8Pool.instance;
        _billiard8Pool.onStateChanged += OnStateChanged;
        OnStateChanged();
    }

    protected override void OnUpdate()
    {
        if (!_show)
            return;
        shownWidget.Refresh(totalTime * (_billiard8Pool.state == Pool8States.Control ? _billiard8Pool.controlTimeLeftNorm : 1));
        if (_billiard8Pool.IsLocalPlayerTurn() && _playerTimerWidget.isLittleTimeLeft
            && (_countdownSound == null || _countdownSound.IsValidAndFinished()))
            _countdownSound = SoundManagerStaticContainer.instance?.PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.countdownSoundName, 0);
    }

    protected override void OnDestroyed()
    {
        StopCountdown();
        if (Billiard8Pool.instance != null)
            Billiard8Pool.instance.onStateChanged -= OnStateChanged;
    }

    private void OnStateChanged()
    {
        _show = _billiard8Pool.state is Pool8States.Control or Pool8States.Changing;
        _playerTimerWidget.SetShown(_show && _billiard8Pool.IsLocalPlayerTurn());
        _opponentTimerWidget.SetShown(_show && !_billiard8Pool.IsLocalPlayerTurn());
        if (_show)
            shownWidget.Fill(totalTime);
        else
            StopCountdown();
    }

    private void StopCountdown()
    {
        _countdownSound?.Stop();
        _countdownSound = null;
    }
}
