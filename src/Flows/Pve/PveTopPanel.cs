using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.Pve.Energy;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Pve;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;

namespace Client.Scenarios.Pve;

/// <summary>The top panel of the episodes' screens, and where its counters lead.</summary>
internal sealed class PveTopPanel(LobbyMainFlowScenariosContext lobby)
{
    private readonly BackButtonHandler _back = new();
    private readonly CounterButtonHandler _energy = new();
    private readonly ShopCounters _counters = new(lobby);
    private readonly PointsSlots _points = new(lobby);

    /// <summary>Its counters lead nowhere.</summary>
    public static ContextBuilder DeclareForOffer(BackButtonHandler back) =>
        new ContextBuilder().WithBackButton(back).WithCurrentMenuName("PveBoostersEmptyTicketsTopPanelName").WithSoftCurrency(null).WithHardCurrency(null).WithRating(null);

    public IEnumerator Run(string titleKey, IEnumerator process) => lobby.topPanelsContextStackController.Run(
        new ContextBuilder().WithBackButton(_back).WithCurrentMenuName(titleKey).WithShopCounters(_counters).WithPveEnergy(_energy).WithRating(_points.rating),
        process);

    public Builder DeclareClicks(Action leave) => _points.AddTo(new Builder().AddAction(_back, leave).AddShopCounters(_counters)).AddAction(_energy, OpenEnergyFullRechargeOfferProcess);

    private IEnumerator OpenEnergyFullRechargeOfferProcess()
    {
        if (!lobby.player.pveEnergyTicketsModel.amountFull)
            yield return new TicketsFullRechargeOfferScenario(lobby).Process(new(), TicketsFullRechargeOfferScenario.ScenarioEntryOrigin.RechargeEnergyButton);
    }
}

internal static class PveClicks
{
    public static Builder AddClosing(this Builder clicks, BaseClosableMenu menu, Action close) =>
        clicks.AddAction(menu.closeClickRegistrator, close).AddAction(menu.backgroundCloseClickRegistrator, close);

    /// <summary>Until the dialog is closed, or one more button is clicked.</summary>
    public static IEnumerator WaitForClosing(this BaseClosableMenu menu, IClickRegistrator button, IEnumerator? show = null)
    {
        var closed = new CancellationToken();
        var clicks = new Builder().AddClosing(menu, closed.CancelRequest).AddAction(button, closed.CancelRequest).Build();
        if (show != null)
            yield return show;
        yield return clicks.LoopProcess(closed);
    }
}
