using Common.Core.Pool8.UI;
using Common.Core.Processes.TargetBalls;
using QuarnMobile.SoundManager;

namespace Common.Core.Pool8.Scenarios;

/// <summary>The two plates above the table: whose turn it is, how much of it is left, who is away, and the balls still to pot.</summary>
internal sealed class ParticipantsRefresher
{
    private readonly MainMenu _menu;
    private readonly CoreScenarioContext _context;
    private readonly ComponentsContainer _components;
    private readonly TargetBallsRefresher _playerBalls;
    private readonly TargetBallsRefresher _opponentBalls;
    private ISound? _littleTimeLeftSound;

    /// <param name="menu">Prepared for the turn that is under way.</param>
    public ParticipantsRefresher(MainMenu menu, CoreScenarioContext context)
    {
        (_menu, _context, _components) = (menu, context, context.components);
        _playerBalls = Follow(_components.localPlayer, menu.participantTargetBallsWidget);
        _opponentBalls = Follow(_components.opponent, menu.opponentParticipantTargetBallsWidget);
        _components.controlState.onControlStateChanged += RefreshShowingState;
        _components.controllingParticipant.onChanged += OnControllingParticipantChanged;
        context.externalOpponentConnectionStateEvents.onStateChanged += SetOpponentConnectionState;
        // the first turn may have begun while the menu was shown; that of a rejoined match goes on
        if (!context.matchContext.isReconnecting)
            PrepareTimer();
        RefreshLocks();
        RefreshShowingState();
        SetOpponentConnectionState();

        TargetBallsRefresher Follow(Participant participant, ParticipantTargetBallsWidget widget)
            => new(participant.ballsTarget, _components.balls, _components.simulatorState, context.ballsConfig, widget);
    }

    private bool isPlayerTurn => _components.controllingParticipant.isPlayerTurn;
    private bool isOpponentConnected => _context.externalOpponentConnectionStateModel.isConnected;
    private TimeSpan timeLeft => _components.controllingParticipant.turnTimeLeft;
    private ParticipantTurnTimerWidget timer => isPlayerTurn ? _menu.localParticipantTurnTimerWidget : _menu.opponentParticipantTurnTimerWidget;

    public void Tick()
    {
        _playerBalls.Tick();
        _opponentBalls.Tick();
        if (!_components.isAiming)
            return;
        timer.Refresh(timeLeft > TimeSpan.Zero ? timeLeft : TimeSpan.Zero);
        if (timer.isLittleTimeLeft)
            _littleTimeLeftSound ??= _context.soundManager.PlaySound(_context.soundsConfig.countdownSoundName, 0);
    }

    public void Deinitialize()
    {
        _components.controlState.onControlStateChanged -= RefreshShowingState;
        _components.controllingParticipant.onChanged -= OnControllingParticipantChanged;
        _context.externalOpponentConnectionStateEvents.onStateChanged -= SetOpponentConnectionState;
        FinishTimeLeftSound();
    }

    private void OnControllingParticipantChanged()
    {
        PrepareTimer();
        RefreshShowingState();
        RefreshLocks();
    }

    private void PrepareTimer() => timer.Prepare(timeLeft, timeLeft, _components.isAiming, isPlayerTurn || isOpponentConnected);

    private void RefreshShowingState()
    {
        _menu.localParticipantTurnTimerWidget.SetShown(_components.isAiming && isPlayerTurn);
        _menu.opponentParticipantTurnTimerWidget.SetShown(_components.isAiming && !isPlayerTurn);
        FinishTimeLeftSound();
    }

    private void RefreshLocks()
    {
        _menu.localParticipantInfoLockerWidget.SetLocked(!isPlayerTurn);
        _menu.opponentParticipantInfoLockerWidget.SetLocked(isPlayerTurn);
        foreach (var widget in _menu.opponentTurnLockedWidgets)
            widget.SetLocked(!isPlayerTurn);
    }

    private void SetOpponentConnectionState()
    {
        _menu.opponentParticipantInfoLockerWidget.SetConnected(isOpponentConnected);
        _menu.opponentParticipantTurnTimerWidget.SetConnected(isOpponentConnected);
    }

    private void FinishTimeLeftSound()
    {
        _littleTimeLeftSound?.Stop();
        _littleTimeLeftSound = null;
    }
}
