using System.Numerics;
using Common.Core.Components.BallMoveToShow;
using Quelnum;

namespace Common.Core.Pve.Rules;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Takes balls off the table and then puts others on it, each when the hand that shows it has arrived.</summary>
public sealed class UpdateBallsState(PveMatch match) : State(match)
{
    private readonly List<Vector2> _newBallPositions = [];
    private Action? _shownMove;

    private LevelBalls balls => match.balls;
    private MatchGoals goals => components.matchGoals;

    public override void Tick()
    {
        if (components.ballMoveToShow.HasMoveContext())
            return;
        _shownMove?.Invoke();
        _shownMove = null;
        if (components.removeBallRequests > 0)
        {
            components.removeBallRequests--;
            ShowRemoval();
        }
        else if (components.addBallRequests > 0)
        {
            ReservePositions();
            components.addBallRequests--;
            ShowPlacement();
        }
        else if (goals.IsAllGoalsReached())
            TranslateTo<WinnerState>();
        else
            TranslateTo<WaitingForHitState>();
    }

    /// <summary>The ball counts as potted. One without ice is preferred, and it is of a kind that is still wanted.</summary>
    private void ShowRemoval()
    {
        var candidates = balls.objectBalls.Where(ball => !ball.pocketed).ToList();
        if (candidates.Except(balls.frozenBalls).ToList() is { Count: > 0 } unfrozen)
            candidates = unfrozen;
        if (goals.GetUnReachedPotBallTargetKeys() is { Length: > 0 } wanted)
            candidates.RemoveAll(ball => !wanted.Contains(GetKey(ball)));
        if (candidates.Count == 0)
            return;

        var removed = match.Draw(candidates);
        components.ballMoveToShow.Set(new BallRemoveContext { position = (Vector2)balls.GetPosition(removed), ballViewId = removed.viewId });
        _shownMove = () =>
        {
            match.simulator.SetBallPocketed(removed);
            goals.CountBall(GetKey(removed));
        };
    }

    /// <summary>Balls that are asked for together take every place once before any is taken again.</summary>
    private void ReservePositions()
    {
        Vector2[] places = [.. match.context.ballsContext.ballSpawnPositions];
        if (places.Length == 0 || _newBallPositions.Count >= components.addBallRequests)
            return;
        for (var left = components.addBallRequests; left > 0; left -= places.Length)
        {
            match.random.Shuffle(places);
            _newBallPositions.AddRange(places.Take(left));
        }
    }

    /// <summary>A pocketed ball comes back if there is one of a fitting kind.</summary>
    private void ShowPlacement()
    {
        var keys = goals.GetUnReachedPotBallTargetKeys().ToList();
        if (keys.Count == 0)
            keys.AddRange(balls.objectBalls.Select(GetKey).Except(goals.GetReachedPotBallTargetKeys()));
        if (keys.Count == 0 || _newBallPositions.Count == 0)
            return;

        var place = balls.FindBallPlacePosition((QVector2)match.Draw(_newBallPositions));
        var pocketed = balls.objectBalls.Where(ball => ball.pocketed && keys.Contains(GetKey(ball))).ToList();
        var returned = pocketed.Count > 0 ? match.Draw(pocketed) : null;
        var key = returned != null ? GetKey(returned) : match.Draw(keys);
        components.ballMoveToShow.Set(new BallPlaceContext { position = (Vector2)place, ballViewId = match.context.ballsContext.ballTargetToViewBindings[key] });
        _shownMove = () =>
        {
            if (returned == null)
                balls.Add(place, key);
            else
            {
                match.simulator.PlacePocketedBallOnTable(returned, place);
                balls.ShowFreeze(returned.physBallId, balls.GetFreeze(returned), immediately: true);
            }
            goals.AddBallToGoal(key);
        };
    }

    private string GetKey(BilliardBall ball) => balls.GetBallTargetKey(ball.physBallId);
}
