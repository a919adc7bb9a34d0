using System.Collections;
using System.Numerics;
using Common.CancellationToken;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using Common.Levels;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pve.Scenarios;

using BilliardBall = BilliardBall.BilliardBall;
using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Changes a running level. What is switched on here stays on after the dialog.</summary>
internal sealed class DevelopersScenario(CoreScenarioContext context)
{
    private readonly PveMatch _match = context.match;
    private readonly ComponentsContainer _components = context.components;
    private readonly IExternalDevelopersCommandsSender _sender = context.externalDevelopersCommandsSender;

    private IEnumerable<BilliardBall> ballsOnTable => _components.balls.balls.Values.Where(ball => !ball.pocketed);

    public IEnumerator Process(ICancellationToken token) => context.coreMenuManager.Run<DevelopersMenu, DevelopersMenu.Context>(
        new(_sender.activeLevelKey, [.. _match.context.buffsViewConfig.pocketBuffViewConfigs.Select(buff => $"{buff.buffType}")],
            [.. Level.ballKeys], _match.context.ballsViewConfig.frozenBallOverlaySprites.Length),
        menu => LifeCycle(menu, new CancellationToken(token)));

    private IEnumerator LifeCycle(DevelopersMenu menu, CancellationToken closed)
    {
        var dragging = _components.draggingBall;
        var actions = new Builder()
            .AddAction(menu.closeClickRegistrator, Close)
            .AddAction(menu.winClickRegistrator, Win)
            .AddAction(menu.addAtttemptsClickRegistrator, () => _components.leftAttemptsCounter.Change(new AttemptsChangeWithoutAnimationContext(menu.GetAddAttempts())))
            .AddAction(menu.dragBallsClickRegistrator, () => dragging.SetAllBallDraggableByCheat(!dragging.allBallDraggableByCheat))
            .AddAction(menu.saveCueBallResetPointClickRegistrator, () => _sender.SaveCueBallResetPoint(GetPlace(_match.balls.cueBall)))
            .AddAction(menu.saveInitialBallsClickRegistrator, SaveInitialBalls)
            .AddAction(menu.saveSpawnBallPositionsClickRegistrator, () => _sender.SaveSpawnBallPositions([.. ballsOnTable.Select(GetPlace)]))
            .AddAction(menu.saveLevelKeyClickRegistrator, () => SendLevelKey(_sender.SaveLevelKey))
            .AddAction(menu.duplicateConfigsClickRegistrator, () => SendLevelKey(_sender.DuplicateConfigs));
        foreach (var (request, click) in menu.callingClickRegistrators)
            actions.AddAction(click, () => { _components.callingInputRequest = _components.callingInputRequest == request ? CallingInputRequest.Empty : request; });
        return actions.Build().LoopProcess(closed, () => menu.Refresh(dragging.allBallDraggableByCheat, _components.callingInputRequest));

        void Close()
        {
            _components.developersInputContext = new(menu.buffedPocketDropdown.GetDropdownState<BuffType>(), menu.addBallDropdown.value, menu.GetFreezeAmount());
            closed.CancelRequest();
        }

        void Win()
        {
            _match.states.TranslateTo<WinnerState>();
            closed.CancelRequest();
        }

        void SendLevelKey(Action<string> send)
        {
            if (menu.inputLevelKey.Length > 0)
                send(menu.inputLevelKey);
        }
    }

    private void SaveInitialBalls()
    {
        var cueBall = _match.balls.cueBall;
        _sender.SaveInitialBallPositions(cueBall.pocketed ? default : (GetPlace(cueBall), GetKey(cueBall)),
            ballsOnTable.Where(ball => ball != cueBall).ToDictionary(GetPlace, GetKey));
        _sender.SaveFrozenBalls(_match.physics.GetFrozenBalls());
    }

    private Vector2 GetPlace(BilliardBall ball) => (Vector2)_match.balls.GetPosition(ball);

    private string GetKey(BilliardBall ball) => _match.balls.GetBallTargetKey(ball.physBallId);
}
