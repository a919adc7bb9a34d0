using System.Collections;
using Client.Ui;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios;

/// <summary>Tells the player of the move to another server. The only way on is the restart, which ends this flow with all others.</summary>
public sealed class ForceServerRedirectScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process() => lobby.RunDialog<ForceServerRedirectMenu>(menu => new Builder()
        .AddAction(menu.okClickRegistrator, lobby.globalContext.platformRestart.Request)
        .Build().LoopProcess(new CancellationToken()));
}
