using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.Shop;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Equipment;

/// <summary>The top panel of the equipment: a title, the way back, and counters that lead to the shop and to the cue collection's road.</summary>
public sealed class TopPanelShortcuts(LobbyMainFlowScenariosContext lobby, string headerKey, bool showsCuesPoints = true)
{
    private readonly CounterButtonHandler _cuesPoints = new();
    private readonly ShopCounters _counters = new(lobby);

    public BackButtonHandler back { get; } = new();

    public IEnumerator Run(IEnumerator process)
    {
        var panel = new ContextBuilder().WithCurrentMenuName(headerKey).WithBackButton(back).WithShopCounters(_counters);
        return lobby.topPanelsContextStackController.Run(showsCuesPoints ? panel.WithCuesProgressionPoints(_cuesPoints) : panel, process);
    }

    /// <summary>All but the way back.</summary>
    public Builder AddTo(Builder clicks) => clicks
        .AddShopCounters(_counters)
        .AddAction(_cuesPoints, () => new RewardsScreenScenario.RewardsScreenScenario(lobby).Process());
}
