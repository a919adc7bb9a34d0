using System.Collections;
using Client.DataModels;
using Client.Ui;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>Once the server has announced its stop, counts down to it for the rest of the session.</summary>
public sealed class ServerDelayedStopMonitoringFlow(ScenariosContext scenariosContext, IMenuManager menuManager)
{
    private bool _menuDirty;

    private Player.ServerDelayedStopNotifier.IModel notifier => scenariosContext.player.serverDelayedStopNotifierModel;

    public IEnumerator Process()
    {
        while (!notifier.stopping)
            yield return null;
        scenariosContext.player.serverDelayedStopNotifierEvents.onStoppingDataChanged += () => _menuDirty = true;
        yield return menuManager.Run<ServerDelayedStopMenu, ServerDelayedStopMenu.Context>(
            new() { timeLeftProvider = GenerateCooldownTimer(), isStopWithRedirect = notifier.isStopWithRedirect }, Lifecycle);
    }

    private IEnumerator Lifecycle(ServerDelayedStopMenu menu)
    {
        while (true)
        {
            if (_menuDirty)
                menu.Refresh(GenerateCooldownTimer(), notifier.isStopWithRedirect);
            _menuDirty = false;
            yield return null;
        }
    }

    private CountdownTimer GenerateCooldownTimer() => scenariosContext.timerDataModel.CountDownTo(notifier.stopUtc);
}
