using System.Collections;
using System.Numerics;
using Client.Core.Dialogs;
using Common.CancellationToken;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;
using SpinMenu = Common.Core.Pool8.UI.SpinMenu;

namespace Common.Core.Pve.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>What the buttons around the table do.</summary>
internal sealed class SingleActionsExecutionScenario(MainMenu menu, ScreenRefresher screen, CoreScenarioContext context)
{
    private readonly PveMatch _match = context.match;
    private readonly ComponentsContainer _components = context.components;
    private readonly IMenuManager _dialogs = context.coreMenuManager;

    /// <param name="token">Closes the dialogs too.</param>
    public IEnumerator Process(ICancellationToken token)
        => new TableButtons(menu.sceneObject, ListActions, dialogs => ForfeitProcess(new CancellationToken(dialogs))).Process(token);

    private Builder ListActions(ICancellationToken token)
    {
        var actions = new Builder()
            .AddAction(
                menu.settingsClickRegistrator,
                () => new SettingsScenario(_dialogs, context.soundManager, _components, _match.commands, ForfeitProcess).Process(token))
            .AddAction(menu.likesClickRegistrator, () => LikesProcess(token))
            .AddAction(menu.spinButtonHandler.clickRegistrator, () => WhileControlling(SpinProcess(token)))
            .AddAction(menu.openDeckWidget.clickRegistrator, () => WhileControlling(new DeckScenario(context).Process(token)))
            .AddAction(menu.chargeEmptyDialogClickRegistrator, () => WhileControlling(new DeckScenario(context).Process(token)));
        foreach (var type in BuffTypes.spendable)
            actions.AddAction(
                menu.spendableBuffsWidget.GetBuffWidget(type).clickRegistrator,
                () => WhileControlling(new SpendBuffScenario(menu, screen, context, type).Process(token)));
        if (_match.context.isDeveloperMode)
            actions.AddAction(menu.developersClickRegistrator, () => new DevelopersScenario(context).Process(token));
        return actions;
    }

    private IEnumerator WhileControlling(IEnumerator process)
    {
        if (_match.isControlling)
            yield return process;
    }

    private IEnumerator SpinProcess(ICancellationToken token) => _dialogs.Run<SpinMenu, SpinMenu.Context>(
        new() { spinPosition = (Vector2)_components.spinPosition.spinPosition },
        spin => new SpinChoice(spin.controlSpinWidget, _components, _match.inputControllers).Process(spin.closeClickRegistrator, token), waitsForHiding: false);

    private IEnumerator ForfeitProcess(CancellationToken settingsClosed)
    {
        var closed = new CancellationToken(settingsClosed);
        // a lesson may be open when the window is closed
        return context.coreOverlayMenuManager.Run<ForfeitConfirmMenu, ForfeitConfirmMenu.Context>(
            new(context.views.GetTotalLikes(), _match.context.isInRace), dialog => new Builder()
                .AddClosing(dialog, closed.CancelRequest)
                .AddAction(dialog.confirmClickRegistrator, () =>
                {
                    _components.forfeit.Request();
                    settingsClosed.CancelRequest();
                })
                .Build().LoopProcess(closed));
    }

    private IEnumerator LikesProcess(ICancellationToken token)
    {
        var closed = new CancellationToken(token);
        return _dialogs.Run<LikesMenu, LikesMenu.Context>(new(context.views.GetLikeAchievementViews()), LifeCycle);

        IEnumerator LifeCycle(LikesMenu dialog)
        {
            _components.matchLikes.onMetricsChanged += Refresh;
            // for what was won while the dialog opened
            Refresh();
            yield return new Builder()
                .AddAction(dialog.closeClickRegistrator, closed.CancelRequest)
                .AddAction(dialog.backgroundCloseClickRegistrator, closed.CancelRequest)
                .Build().LoopProcess(closed);
            _components.matchLikes.onMetricsChanged -= Refresh;

            void Refresh() => dialog.Prepare(new(context.views.GetLikeAchievementViews()));
        }
    }

    /// <summary>Every change is made at once, and the server follows.</summary>
    private sealed class DeckScenario(CoreScenarioContext context)
        : BaseDeckScenario(context.coreMenuManager, context.components, context.components.cue, context.match.cue.config)
    {
        protected override IEnumerator RechargeProcess()
        {
            context.match.cue.Recharge();
            yield break;
        }

        protected override IEnumerator ToggleAutoChargeProcess()
        {
            context.match.cue.ToggleAutoCharge();
            yield break;
        }
    }
}
