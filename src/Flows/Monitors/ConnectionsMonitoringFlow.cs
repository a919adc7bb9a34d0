using System.Collections;
using Client.Ui;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Analytics.Events.Client.Constants;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>Covers the game for as long as one of its connections gives no sign of life.</summary>
public sealed class ConnectionsMonitoringFlow(IMenuManager menuManager, GlobalContext globalContext)
{
    private bool allConnected => globalContext.connectionsMonitor.allConnected;

    public IEnumerator Process()
    {
        // a line that never stood is not being restored
        while (!allConnected)
            yield return null;
        while (true)
        {
            while (allConnected)
                yield return null;
            var actionId = QuarnMobile.Guid.Guid.Generate();
            SendAnalytics(actionId, ReconnectingMenuState.Show);
            yield return menuManager.Run<ReconnectingMenu>(_ => WaitForConnections(actionId));
        }
    }

    private IEnumerator WaitForConnections(string actionId)
    {
        while (!allConnected)
            yield return null;
        SendAnalytics(actionId, ReconnectingMenuState.Hide);
    }

    private void SendAnalytics(string actionId, string menuState) => globalContext.analyticsSender.SendEvent(
        new ReconnectingMenuEvent(globalContext.clientBaseParameters)
        {
            actionId = actionId,
            menuState = menuState,
            scenariosStack = globalContext.scenariosStackProviderModel.GetScenariosStack(),
            matchId = globalContext.analyticsEventsContext.matchId,
        });
}
