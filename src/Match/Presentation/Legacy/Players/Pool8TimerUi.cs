/*
 * Drives the two turn timers from the state of the match. State changes choose which widget is
 * active and give it its total time, and OnUpdate passes on the time left in each frame while
 * _show is set. SetUp must be called before OnStarted, which uses both widgets at once.
 */
using Orvex;

namespace Client.Core.Players;

/// <summary>Shows the time of whoever is on turn.</summary>
public sealed class Pool8TimerUi : KelvoBehavior
{
    private Billiard8Pool _billiard8Pool = null!;
    private CorePlayerTurnTimerWidget _playerTimerWidget = null!;
    private CorePlayerTurnTimerWidget _opponentTimerWidget = null!;
    private bool _show;

    private CorePlayerTurnTimerWidget shownWidget => _billiard8Pool.IsLocalPlayerTurn() ? _playerTimerWidget : _opponentTimerWidget;

    /// <summary>
    /// The limit is looked up for the current player, so the two may have different ones.
    /// </summary>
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
        // The time runs only in Control; in Changing the factor 1 keeps the ring full. With 30 s
        // in total and .5 left in Control, the widget gets 15 s.
        shownWidget.Refresh(totalTime * (_billiard8Pool.state == Pool8States.Control ? _billiard8Pool.controlTimeLeftNorm : 1));
    }

    protected override void OnDestroyed()
    {
        if (Billiard8Pool.instance != null)
            Billiard8Pool.instance.onStateChanged -= OnStateChanged;
    }

    private void OnStateChanged()
    {
        _show = _billiard8Pool.state is Pool8States.Control or Pool8States.Changing;
        _playerTimerWidget.sceneObject.SetActive(_show && _billiard8Pool.IsLocalPlayerTurn());
        _opponentTimerWidget.sceneObject.SetActive(_show && !_billiard8Pool.IsLocalPlayerTurn());
        // Filled after the activation, so that the widget's reset in OnEnabled doesn't come later
        // than its new total.
        if (_show)
            shownWidget.Fill(totalTime);
    }
}
