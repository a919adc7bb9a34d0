using Common.Core.Configuration;
using Common.Core.Pool8.UI;
using Common.Core.Processes.TargetBalls;
using Common.DataTypes;
using Orvex;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget.Component;

namespace Client.Core.Players;

/// <summary>A participant's plate with the balls they still have to pot. It steps back while the other one plays.</summary>
public sealed partial class Pool8PlayerUi(bool isOpponent) : KelvoBehavior
{
    private readonly PlayerBallsTarget _target = new(PlayerBallsTargets.None);
    private Billiard8Pool _billiard8Pool = null!;
    private TargetBallsRefresher _targetBalls = null!;
    private ParticipantTargetBallsWidget _targetBallsWidget;
    private TurnFading _turnFading;
    private MatchPlayerUi _matchPlayerUi;
    private CorePlayerTurnTimerWidget _timerWidget;
    private int _playerIndex;

    public MatchPlayerUi matchPlayerUi => _matchPlayerUi;
    public CorePlayerTurnTimerWidget timerWidget => _timerWidget;

    protected override void OnStarted()
    {
        _billiard8Pool = Billiard8Pool.instance;
        _playerIndex = isOpponent ? _billiard8Pool.opponentParticipantIndex : _billiard8Pool.playerParticipantIndex;
        var billiard = Billiard.instance;
        _targetBalls = new(_target, billiard.ballsModel, billiard.simulatorStateModel, CoreConfigurationStaticContainer.instance.balls, _targetBallsWidget);
        RefreshLock();
        _billiard8Pool.onStateChanged += RefreshLock;
    }

    protected override void OnUpdate()
    {
        if (_matchPlayerUi.pictureClick.isClicked)
        {
            PlayerInfo.Show(_playerIndex);
            _matchPlayerUi.pictureClick.ResetClicked();
        }
        _target.Set(_billiard8Pool.playerBallsTargets[_playerIndex]);
        _targetBalls.Tick();
    }

    protected override void OnDestroyed()
    {
        if (Billiard8Pool.instance != null)
            _billiard8Pool.onStateChanged -= RefreshLock;
    }

    private void RefreshLock() => _turnFading.SetLocked(_billiard8Pool.currentPlayerIndex != _playerIndex);
}
