using System.Collections;
using Client.Ui.RewardsScreen.CuesCollectionProgression;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.CuesCollectionProgression;

/// <summary>The pages about the cue collection.</summary>
public sealed class FeatureInfoScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process()
    {
        var closed = new CancellationToken();
        return lobby.RunDialog<InfoMenu>(menu => new Builder()
            .AddAction(menu.closeClickRegistrator, closed.CancelRequest)
            .AddAction(menu.backgroundClickRegistrator, closed.CancelRequest)
            .AddAction(menu.switchScreenClickRegistrator, menu.SwitchScreen)
            .Build().LoopProcess(closed));
    }
}
