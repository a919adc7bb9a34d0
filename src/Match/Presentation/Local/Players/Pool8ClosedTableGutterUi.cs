using Art.Theme;
using Common.Core.Configuration;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Core.Players;

/// <summary>The balls that are off the table while nobody knows yet whose they are. Not needed beside a table that shows them itself.</summary>
public sealed class Pool8ClosedTableGutterUi : KelvoBehavior
{
    private const int BallsCount = 15;
    private const float BallSize = 31;
    private const float BallGap = 7;
    private const float Height = 42;

    private Billiard _billiard = null!;
    private Billiard8Pool _billiard8Pool = null!;
    private PingPongAnimationController _showAnimationController;
    private Image[] _ballIndicators;
    private bool _isActive;

    /// <summary>Others may make room with it.</summary>
    public Clip showing => _showAnimationController.clip;

    protected override Node Build()
    {
        var balls = new Node[BallsCount];
        _ballIndicators = new Image[BallsCount];
        for (var i = 0; i < BallsCount; i++)
            balls[i] = Box().Size(BallSize, BallSize).As(out _ballIndicators[i]).Active(false);
        var node = Row(balls).On(new MatchWell(Height / 2)).Padding(BallGap, 0).Spacing(BallGap).Fit(height: false).Height(Height)
            .As(out _showAnimationController);
        _showAnimationController.Clip(.22f).Track(alpha => node.alpha = alpha, 0, 1);
        return node;
    }

    protected override void OnStarted()
    {
        _billiard = Billiard.instance;
        _billiard8Pool = Billiard8Pool.instance;
        _showAnimationController.SetNormalizedTimeWithStop(0);
        _billiard8Pool.onHitResult += OnHitResult;
        _billiard.table.gutter.onActivityChanged += RefreshActivity;
    }

    protected override void OnDestroyed()
    {
        if (Billiard.instance == null)
            return;
        _billiard8Pool.onHitResult -= OnHitResult;
        _billiard.table.gutter.onActivityChanged -= RefreshActivity;
    }

    private void OnHitResult()
    {
        if (!_billiard8Pool.isTableOpen)
            ShowBalls();
        RefreshActivity();
    }

    private void ShowBalls()
    {
        var views = CoreConfigurationStaticContainer.instance.balls.ballViews;
        var shown = 0;
        foreach (var ball in _billiard8Pool.balls)
        {
            if (!ball.billiardBall.pocketed || shown == _ballIndicators.Length)
                continue;
            _ballIndicators[shown].sprite = Array.Find(views, view => view.id == ball.billiardBall.viewId)!.icon;
            _ballIndicators[shown++].sceneObject.SetActive(true);
        }
        foreach (var free in _ballIndicators.AsSpan(shown))
            free.sceneObject.SetActive(false);
    }

    private void RefreshActivity()
    {
        var isNeeded = !_billiard.table.gutter.isActive && !_billiard8Pool.isTableOpen
            && _billiard8Pool.balls.Any(static ball => ball.billiardBall.pocketed);
        if (_isActive == isNeeded)
            return;
        _isActive = isNeeded;
        _showAnimationController.Play(isNeeded);
    }
}
