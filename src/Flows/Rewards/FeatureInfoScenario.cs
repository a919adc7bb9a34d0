using System.Collections;
using Client.Ui.RewardsScreen.CuesCollectionProgression;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.CuesCollectionProgression;

/// <summary>The pages about the cue collection.</summary>
public sealed class FeatureInfoScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process() => lobby.RunDialog<InfoMenu>(menu => new Builder()
        .AddAction(menu.switchScreenClickRegistrator, menu.SwitchScreen)
        .LoopUntil(menu.closeClickRegistrator, menu.backgroundClickRegistrator));
}
