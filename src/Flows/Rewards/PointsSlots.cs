/*
 * Holds the click handlers of two top panel counters and opens the rewards screen on the matching
 * section when one is clicked, once AddTo has joined them to a click builder.
 */
using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Views.Rewards;
using Common.Scenarios.SingleActionExecutor;

namespace Client.Scenarios.RewardsScreenScenario;

/// <summary>The top panel's club points and collection points, each of which leads to its road.</summary>
public sealed class PointsSlots(LobbyMainFlowScenariosContext lobby)
{
    public CounterButtonHandler rating { get; } = new();
    public CounterButtonHandler cuesPoints { get; } = new();

    /// <summary>
    /// Passes the methods themselves, so a new RewardsScreenScenario is made per click, with the
    /// call source left at PlayerClick.
    /// </summary>
    public Builder AddTo(Builder clicks) => clicks
        .AddAction(rating, OpenGeneralProgressRoadMapProcess)
        .AddAction(cuesPoints, OpenCuesCollectionProgressionSectionProcess);

    public IEnumerator OpenGeneralProgressRoadMapProcess() => new RewardsScreenScenario(lobby).Process(SectionMode.GeneralProgress);

    public IEnumerator OpenCuesCollectionProgressionSectionProcess() => new RewardsScreenScenario(lobby).Process(SectionMode.CuesCollection);
}
