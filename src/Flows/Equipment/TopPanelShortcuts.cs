using System.Collections;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.RewardsScreenScenario;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.Equipment;

/// <summary>The top panel of the equipment: a title, the way back, and counters that lead to the shop and to the cue collection's road.</summary>
public sealed class TopPanelShortcuts(LobbyMainFlowScenariosContext lobby, string headerKey, bool showsCuesPoints = true)
{
    private readonly CounterButtonHandler _cuesPoints = new();

    public BackButtonHandler back { get; } = new();

    public IEnumerator Run(IEnumerator process)
    {
        var panel = new ContextBuilder().WithCurrentMenuName(headerKey).WithBackButton(back).WithHardCurrency(null).WithSoftCurrency(null);
        return lobby.topPanelsContextStackController.Run(showsCuesPoints ? panel.WithCuesProgressionPoints(_cuesPoints) : panel, process);
    }

    /// <summary>All but the way back.</summary>
    public Builder AddTo(Builder clicks) => clicks
        .AddAction(_cuesPoints, () => new RewardsScreenScenario.RewardsScreenScenario(lobby).Process());
}
