using System.Collections;
using Common.CancellationToken;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pve.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>From the click on a buff to its effect: a pack is offered if none is left, then the player confirms or picks a target.</summary>
internal sealed class SpendBuffScenario(MainMenu menu, ScreenRefresher screen, CoreScenarioContext context, BuffType type)
{
    private readonly PveMatch _match = context.match;
    private readonly ComponentsContainer _components = context.components;

    public IEnumerator Process(ICancellationToken token)
    {
        if (!_match.buffAppliers.IsBuffUseAvailable(type))
            yield break;
        if (_components.spendableBuffs.IsUsedUp(type))
            yield return PurchaseProcess(new CancellationToken(token));
        if (_components.spendableBuffs.IsUsedUp(type))
            yield break;
        screen.RefreshBuffs();
        yield return type == BuffType.RemoveClosedPocket ? SelectObstacleProcess(new CancellationToken(token)) : ConfirmProcess(new CancellationToken(token));
        screen.RefreshBuffs();
    }

    private IEnumerator PurchaseProcess(CancellationToken closed)
    {
        var view = (RegularView)context.views.GetSpendableBuffView(type);
        return context.coreMenuManager.Run<BuffPurchaseApplyMenu, BuffPurchaseApplyMenu.Context>(new(type, view, _components.hardCurrency.amount), dialog => new Builder()
            .AddAction(dialog.closeClickRegistrator, closed.CancelRequest)
            .AddAction(dialog.backgroundCloseClickRegistrator, closed.CancelRequest)
            .AddAction(dialog.purchaseClickRegistrator, Buy)
            .Build().LoopProcess(closed));

        void Buy()
        {
            if (!_match.CanPay(view.hardCurrencyPrice))
                return;
            _match.buffAppliers.BuyBuff(type);
            closed.CancelRequest();
        }
    }

    private IEnumerator ConfirmProcess(CancellationToken closed)
    {
        var isApproved = false;
        yield return context.coreMenuManager.Run<PveCoreSpendableApproveMenu, PveCoreSpendableApproveMenu.Context>(
            new(type, context.views.GetSpendableBuffView(type)), dialog => new Builder()
                .AddClosing(dialog, closed.CancelRequest)
                .AddAction(dialog.useClickRegistrator, () => Approve(dialog))
                .Build().LoopProcess(closed));

        // a second finger may have let go of the cue meanwhile
        if (isApproved && _match.isControlling)
            _match.buffAppliers.SpendBuff(type);

        IEnumerator Approve(PveCoreSpendableApproveMenu dialog)
        {
            if (type == BuffType.ReverseStep)
                yield return dialog.PlayReverseAnimation();
            isApproved = true;
            closed.CancelRequest();
        }
    }

    /// <summary>The click on the table that picks one spends the buff, and ends the request.</summary>
    private IEnumerator SelectObstacleProcess(CancellationToken cancelled)
    {
        var frozenBalls = _match.balls.frozenBalls.ToArray();
        _components.callingInputRequest = CallingInputRequest.CallingRemoveObstacle;
        Highlight(true);
        yield return new Builder().AddAction(menu.cancelClickRegistrator, cancelled.CancelRequest).Build()
            .LoopProcess(() => cancelled.IsCancellationRequested() || _components.callingInputRequest == CallingInputRequest.Empty);
        _components.callingInputRequest = CallingInputRequest.Empty;
        Highlight(false);

        void Highlight(bool isOn)
        {
            menu.SetTopPanelState(isDefaultState: !isOn);
            foreach (var pocket in _match.stage.table.pockets.pockets)
                pocket.locker!.SetDestructibleHighlight(isOn && _components.closedPockets.IsClosed(pocket.id));
            foreach (var ball in frozenBalls)
                ball.frozenBallOverlay.SetSelectableHighlight(isOn);
        }
    }
}
