using System.Numerics;
using Billiard.Physics;
using Common.Core.Helpers;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;

namespace Common.Core.Pve.Scenarios;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Clicks that pick a pocket, a ball or a place.</summary>
internal sealed class TablePointerClickHandler(PveMatch match)
{
    private readonly ComponentsContainer _components = match.components;

    private bool isPicking => match.states.currentState is WaitingForPickState && _components.inputLocker.enableHandlers;

    /// <summary>Whether a click at this place would remove an obstacle.</summary>
    public bool IsObstacle(Vector2 screenPosition)
    {
        if (!isPicking || _components.callingInputRequest != CallingInputRequest.CallingRemoveObstacle)
            return false;
        var (pocket, ball) = Find(match.stage.billiardCamera.GetWorldPosition(screenPosition));
        return pocket is { } id && _components.closedPockets.IsClosed(id) || ball != null && match.balls.GetFreeze(ball) > 0;
    }

    public void OnPointerClick(Vector2 screenPosition, bool dragging)
    {
        if (!isPicking)
            return;
        var point = match.stage.billiardCamera.GetWorldPosition(screenPosition);
        var (pocket, closestBall) = Find(point);
        var ball = dragging ? null : closestBall;
        var chosen = _components.developersInputContext;

        switch (_components.callingInputRequest)
        {
            case CallingInputRequest.CallingRemoveObstacle when pocket is { } id && _components.closedPockets.IsClosed(id):
                _components.callingInputRequest = CallingInputRequest.Empty;
                match.buffAppliers.SpendOnPocket(id);
                break;
            case CallingInputRequest.CallingRemoveObstacle when ball != null && match.balls.GetFreeze(ball) > 0:
                _components.callingInputRequest = CallingInputRequest.Empty;
                match.buffAppliers.SpendOnFrozenBall(ball);
                break;
            case CallingInputRequest.CallingSwitchClosedPocket when pocket is { } id:
                SwitchClosedPocket(id);
                break;
            case CallingInputRequest.CallingSwitchBuffedPocket when pocket is { } id:
                SwitchPocketBuff(id, chosen.pocketBuffType);
                break;
            case CallingInputRequest.CallingRemoveBall when ball != null:
                // the saved table holds the ball, which couldn't come back
                _components.savedStep = null;
                match.balls.RemoveBall(ball);
                break;
            case CallingInputRequest.CallingAddBall when !dragging && chosen.ballTargetKey is { } key:
                match.balls.Add(match.balls.FindBallPlacePosition(point.ToPhysPos()), key);
                break;
            case CallingInputRequest.CallingFrozenBall when ball != null:
                match.balls.SetFreeze(ball.physBallId, chosen.freezeAmount);
                break;
        }
    }

    /// <returns>The pocket and the ball that a click here means.</returns>
    private (int? pocket, BilliardBall? ball) Find(Vector3 point)
    {
        var reach = match.context.controlSettings;
        var ball = _components.balls.GetClosestBall(point, out var ballDistance);
        return (Utilities.FindPocket(point, match.context.tableConfig.pockets, reach.maxDistanceToPocketForCallByClick),
            ballDistance <= reach.maxDistanceToBallForAimByClick && ball != match.balls.cueBall ? ball : null);
    }

    private void SwitchClosedPocket(int pocketId)
    {
        var closed = _components.closedPockets.attemptsTillOpenPockets.ToDictionary();
        if (!closed.Remove(pocketId))
            closed[pocketId] = null;
        _components.closedPockets.SetClosedPocketsImmediate(closed);
    }

    private void SwitchPocketBuff(int pocketId, BuffType? chosen)
    {
        if (_components.activePocketBuffs.HasBuffOnPocket(pocketId))
            _components.activePocketBuffs.ConsumeBuff(pocketId);
        else if (chosen is { } type)
            _components.activePocketBuffs.SetBuffToPocket(pocketId, new(type));
    }
}
