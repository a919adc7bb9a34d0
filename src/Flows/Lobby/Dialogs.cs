using System.Collections;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>A menu without the top panel. The flow ends as the menu begins to leave, so the next one follows without a gap.</summary>
public static class Dialogs
{
    public static IEnumerator RunDialog<T>(this LobbyMainFlowScenariosContext lobby, Func<T, IEnumerator> process) where T : BaseMenu, IMenu =>
        lobby.topPanelsContextStackController.Run(
            LobbyTopPanelsVisualization.Context.hidden, lobby.mainFlowMenuManager.Run(process, waitsForHiding: false));

    public static IEnumerator RunDialog<T, TContext>(this LobbyMainFlowScenariosContext lobby, TContext context, Func<T, IEnumerator> process)
        where T : BaseMenu, IMenu<TContext> =>
        lobby.topPanelsContextStackController.Run(
            LobbyTopPanelsVisualization.Context.hidden, lobby.mainFlowMenuManager.Run(context, process, waitsForHiding: false));

    /// <summary>For a match with the screens around it: without the top panel, and with the notifications held back.</summary>
    public static IEnumerator RunUndisturbed(this LobbyMainFlowScenariosContext lobby, IEnumerator process)
    {
        var locker = lobby.scenariosContext.gameplayNotificationsDisplayLocker;
        var held = locker.Lock();
        yield return lobby.topPanelsContextStackController.Run(LobbyTopPanelsVisualization.Context.hidden, process);
        locker.Unlock(held);
    }
}
