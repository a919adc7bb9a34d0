using System.Numerics;
using Billiard.Physics;
using Common.Core.Helpers;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;

namespace Common.Core.Pve.Scenarios;

/// <summary>Clicks that pick a pocket, a ball or a place.</summary>
internal sealed class TablePointerClickHandler(PveMatch match)
{
    private readonly ComponentsContainer _components = match.components;

    public void OnPointerClick(Vector2 screenPosition, bool dragging)
    {
        if (match.states.currentState is not WaitingForPickState || !_components.inputLocker.enableHandlers)
            return;
        var (point, reach) = (match.stage.billiardCamera.GetWorldPosition(screenPosition), match.context.controlSettings);
        var closestPocket = Utilities.GetClosestPocket(point, match.context.tableConfig.pockets, out var pocketDistance);
        var closestBall = _components.balls.GetClosestBall(point, out var ballDistance);
        int? pocket = pocketDistance <= reach.maxDistanceToPocketForCallByClick ? closestPocket : null;
        var ball = !dragging && ballDistance <= reach.maxDistanceToBallForAimByClick && closestBall != match.balls.cueBall ? closestBall : null;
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
