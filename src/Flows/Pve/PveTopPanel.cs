using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.Pve.Energy;
using Client.Scenarios.RewardsScreenScenario;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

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
        new ContextBuilder().WithBackButton(back).WithCurrentMenuName("PveBoostersEmptyTicketsTopPanelName")
            .WithSoftCurrency(null).WithHardCurrency(null).WithRating(null);

    public IEnumerator Run(string titleKey, IEnumerator process, bool hasRating = true)
    {
        var panel = new ContextBuilder().WithBackButton(_back).WithCurrentMenuName(titleKey).WithShopCounters(_counters).WithPveEnergy(_energy);
        if (hasRating)
            panel.WithRating(_points.rating);
        return lobby.topPanelsContextStackController.Run(panel, process);
    }

    public Builder DeclareClicks(Action leave) =>
        _points.AddTo(new Builder().AddAction(_back, leave).AddShopCounters(_counters)).AddAction(_energy, OpenEnergyFullRechargeOfferProcess);

    private IEnumerator OpenEnergyFullRechargeOfferProcess()
    {
        if (!lobby.player.pveEnergyTicketsModel.amountFull)
            yield return new TicketsFullRechargeOfferScenario(lobby).Process(new(), TicketsFullRechargeOfferScenario.ScenarioEntryOrigin.RechargeEnergyButton);
    }
}
