/*
 * Lets a screen show the chips and gems in its top panel and open the shop from them. The same
 * ShopCounters must go to WithShopCounters and AddShopCounters, because the clicks are bound to
 * the handlers it holds.
 */
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Shop;

/// <summary>The top panel's chips and gems, each of which leads to its tab of the shop.</summary>
public sealed class ShopCounters(LobbyMainFlowScenariosContext lobby)
{
    public CounterButtonHandler soft { get; } = new();
    public CounterButtonHandler hard { get; } = new();
    /// <summary>
    /// A new scenario on each access, so each click starts its own run of the shop.
    /// </summary>
    public ShopScenario shop => new(lobby);
}

public static class ShopCountersExtensions
{
    public static ContextBuilder WithShopCounters(this ContextBuilder panel, ShopCounters counters) =>
        panel.WithSoftCurrency(counters.soft).WithHardCurrency(counters.hard);

    public static Builder AddShopCounters(this Builder clicks, ShopCounters counters) => clicks
        .AddAction(counters.hard, () => counters.shop.OpenHardCurrencySectionProcess())
        .AddAction(counters.soft, () => counters.shop.OpenSoftCurrencySectionProcess());
}
