using Client.Core.Rules;
using Common.Core.Configuration;
using Common.DataTypes;
using Common.Core.Hud;
using Orvex;

namespace Client.Core.Players;

/// <summary>A participant's plate with the balls they still have to pot. It steps back while the other one plays.</summary>
public sealed partial class Pool8PlayerUi(bool isOpponent) : KelvoBehavior
{
    private readonly List<string> _ballsViewIds = [];

    // what lies in the tray until it is drawn anew
    private readonly List<string> _shownViewIds = [];

    private Billiard8Pool _billiard8Pool = null!;
    private BallIndicator[] _ballIndicators;
    private TurnFading _turnFading;
    private MatchPlayerUi _matchPlayerUi;
    private CorePlayerTurnTimerWidget _timerWidget;
    private int _playerIndex;
    private bool _isCurrentPlayerActive;
    private PlayerBallsTargets _playerBallsTarget;
    private bool _needRefreshBalls;

    public MatchPlayerUi matchPlayerUi => _matchPlayerUi;
    public CorePlayerTurnTimerWidget timerWidget => _timerWidget;

    protected override void OnStarted()
    {
        _billiard8Pool = Billiard8Pool.instance;
        _playerIndex = isOpponent ? _billiard8Pool.opponentParticipantIndex : _billiard8Pool.playerParticipantIndex;
        _isCurrentPlayerActive = _billiard8Pool.currentPlayerIndex == _playerIndex;
        _turnFading.SetLocked(!_isCurrentPlayerActive);
        DrawBallIndicators();
        _billiard8Pool.onHitResult += OnHitResult;
        _billiard8Pool.onStateChanged += OnStateChanged;
        Billiard.instance.simulator.onStateLoaded += OnStateLoaded;
    }

    protected override void OnUpdate()
    {
        if (_matchPlayerUi.pictureClick.isClicked)
        {
            PlayerInfo.Show(_playerIndex);
            _matchPlayerUi.pictureClick.ResetClicked();
        }
        // balls that are gone fade before the others close ranks
        if (!_needRefreshBalls || Array.Exists(_ballIndicators, static indicator => indicator.isChanging))
            return;
        _needRefreshBalls = false;
        DrawBallIndicators();
    }

    protected override void OnDestroyed()
    {
        if (Billiard8Pool.instance == null)
            return;
        _billiard8Pool.onHitResult -= OnHitResult;
        _billiard8Pool.onStateChanged -= OnStateChanged;
        Billiard.instance.simulator.onStateLoaded -= OnStateLoaded;
    }

    private void DrawBallIndicators()
    {
        var views = CoreConfigurationStaticContainer.instance.balls.ballViews;
        for (var i = 0; i < _ballIndicators.Length; i++)
        {
            var indicator = _ballIndicators[i];
            if (i >= _ballsViewIds.Count)
            {
                indicator.sceneObject.SetActive(false);
                continue;
            }
            indicator.Show(Array.Find(views, view => view.id == _ballsViewIds[i])!.icon);
            var lastPlace = _shownViewIds.IndexOf(_ballsViewIds[i]);
            if (lastPlace < 0)
                indicator.Appear();
            else if (lastPlace != i)
                indicator.MoveFrom(HudParts.GetTrayPlace(lastPlace, isOpponent) - HudParts.GetTrayPlace(i, isOpponent));
        }
        _shownViewIds.Clear();
        _shownViewIds.AddRange(_ballsViewIds);
    }

    private void OnStateChanged()
    {
        var isCurrentPlayer = _billiard8Pool.currentPlayerIndex == _playerIndex;
        if (_isCurrentPlayerActive == isCurrentPlayer)
            return;
        _isCurrentPlayerActive = isCurrentPlayer;
        _turnFading.SetLocked(!isCurrentPlayer);
    }

    private void OnHitResult()
    {
        var target = _billiard8Pool.playerBallsTargets[_playerIndex];
        if (target != _playerBallsTarget)
        {
            _playerBallsTarget = target;
            ReplaceBalls();
            return;
        }
        for (var i = _ballsViewIds.Count - 1; i >= 0; i--)
        {
            if (FindBall(_ballsViewIds[i]) is not { billiardBall.pocketed: true })
                continue;
            if (_shownViewIds.IndexOf(_ballsViewIds[i]) is >= 0 and var place)
                _ballIndicators[place].Hide();
            _ballsViewIds.RemoveAt(i);
            _needRefreshBalls = true;
        }
    }

    private void OnStateLoaded() => ReplaceBalls();

    private void ReplaceBalls()
    {
        for (var i = 0; i < _shownViewIds.Count; i++)
            _ballIndicators[i].Hide();
        _shownViewIds.Clear();
        _ballsViewIds.Clear();
        if (_playerBallsTarget != PlayerBallsTargets.None)
            foreach (var view in CoreConfigurationStaticContainer.instance.balls.ballViews)
                if (FindBall(view.id) is { billiardBall.pocketed: false } ball && EightBallRules.IsRightBall(_playerBallsTarget, ball.type))
                    _ballsViewIds.Add(view.id);
        _needRefreshBalls = true;
    }

    private Pool8Ball? FindBall(string viewId) => _billiard8Pool.balls.FirstOrDefault(ball => ball.billiardBall.viewId == viewId);
}
