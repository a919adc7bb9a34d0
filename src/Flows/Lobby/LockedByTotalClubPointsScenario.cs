using System.Collections;
using Client.UI.LockedByTotalClubPoints;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.LobbyScenario;

using Menu = LockedByTotalClubPointsMenu;

/// <summary>Explains a feature that is still locked.</summary>
public sealed class LockedByTotalClubPointsScenario(LobbyMainFlowScenariosContext lobby)
{
    public const int DefaultRequiredClubPoints = 9;

    public IEnumerator Process(Menu.LockedMode lockedMode, int requiredTotalClubPoints = DefaultRequiredClubPoints)
        => lobby.RunWithoutTopPanel(lobby.mainFlowMenuManager.Run<Menu, Menu.Context>(new(requiredTotalClubPoints, lockedMode), LifecycleProcess));

    private static IEnumerator LifecycleProcess(Menu menu) =>
        new Builder().LoopUntil(menu.closeBackgroundClickRegistrator, menu.closeBottomClickRegistrator, menu.closeClickRegistrator);
}
