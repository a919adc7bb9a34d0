using System.Numerics;
using Common.Core.Configuration.Ball;
using Common.Core.Configuration.Table;
using Common.Core.Pve.Api;
using Common.DataTypes;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Pve.Rules;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>The balls of a level: their kinds, their ice, and where a further one finds room.</summary>
public sealed class LevelBalls
{
    private const int SearchRings = 100;
    private const int TriesPerRing = 11;

    private readonly PveMatch _match;
    private readonly BallsContext _context;
    private readonly Dictionary<int, string> _targetKeysByBallIds = [];

    public LevelBalls(PveMatch match)
    {
        (_match, _context) = (match, match.context.ballsContext);
        cueBall = Create(_context.cueBall);
        cueBall.targetType = PlayerBallsTargets.Cue;
        match.components.cueBall.Set(cueBall);
        foreach (var ball in _context.initialBalls)
            Create(ball);
    }

    public BilliardBall cueBall { get; }

    /// <summary>All but the cue ball, the pocketed ones too.</summary>
    public IEnumerable<BilliardBall> objectBalls => _match.components.balls.balls.Values.Where(ball => ball != cueBall);

    /// <summary>Those on the table.</summary>
    public IEnumerable<BilliardBall> frozenBalls => objectBalls.Where(ball => !ball.pocketed && GetFreeze(ball) > 0);

    public string GetBallTargetKey(int ballId) => _targetKeysByBallIds[ballId];

    public BallViewConfig GetView(string viewId) => _match.context.ballsViewConfig.ballViews.First(view => view.id == viewId);

    public QVector2 GetPosition(BilliardBall ball) => _match.physics.GetPosition(ball.physBallId);

    public int GetFreeze(BilliardBall ball) => _match.physics.GetAllBallFreezes()[ball.physBallId];

    public void SetFreeze(int ballId, int freeze, bool immediately = false)
    {
        _match.physics.SetBallFrozen(ballId, freeze);
        ShowFreeze(ballId, freeze, immediately);
    }

    public void ShowFreeze(int ballId, int freeze, bool immediately) => _match.components.balls.balls[ballId].frozenBallOverlay
        .SetFrozenOverlay(freeze > 0 ? _match.context.ballsViewConfig.frozenBallOverlaySprites[freeze - 1] : null, immediately);

    public void Add(QVector2 position, string targetKey) => Create(new(_targetKeysByBallIds.Keys.Max() + 1, (Vector2)position, targetKey));

    public void RemoveBall(BilliardBall ball)
    {
        _targetKeysByBallIds.Remove(ball.physBallId);
        _match.simulator.RemoveBall(ball);
        _match.stage.ballViewFactory.Destroy(ball.viewTransform);
    }

    public void ReturnPocketedCueBall()
    {
        if (cueBall.pocketed)
            _match.simulator.PlacePocketedBallOnTable(cueBall, (QVector2)_match.context.cueBallResetPoint);
    }

    /// <summary>The wanted place, or a free one on the smallest of ever larger rings around it.</summary>
    public QVector2 FindBallPlacePosition(QVector2 wanted)
    {
        var area = _match.context.dragAreaFullTablePolygon;
        var around =
            from ring in Enumerable.Range(1, SearchRings)
            from attempt in Enumerable.Range(0, TriesPerRing)
            select wanted + (QVector2)(RandomHelper.RandomNormalizedDirection(_match.random) * 2 * _context.ballRadius * ring);
        foreach (var candidate in around.Prepend(wanted))
        {
            if (area.Contains(candidate) && _match.physics.FindSuitableBallPlace(candidate, (quelnum)_context.ballRadius, out var place))
                return place;
        }
        return area.Contains(wanted) ? wanted : QVector2.zero;
    }

    private BilliardBall Create(BallsContext.Ball ball)
    {
        var view = GetView(_context.ballTargetToViewBindings[ball.targetKey]);
        var created = _match.simulator.AddBall(
            ball.initialPosition, _context.ballRadius, Quaternion.Identity, view.id, view, _match.context.ballsViewConfig.viewPrefab, ball.id);
        _targetKeysByBallIds.Add(ball.id, ball.targetKey);
        SetFreeze(ball.id, ball.initialFreeze, immediately: true);
        return created;
    }
}
