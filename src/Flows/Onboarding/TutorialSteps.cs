using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Tutorial;
using Client.Ui.TutorialOverlay;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>What all tutorials are made of.</summary>
public static class TutorialSteps
{
    /// <summary>A host's words, until the player goes on; that is reported as the step.</summary>
    public static IEnumerator ShowInformation<T>(this IMenuManager menuManager, Sender analytics, int step) where T : CharacterMenu, IMenu
    {
        return menuManager.Run<T>(Read);

        IEnumerator Read(T menu)
        {
            yield return menu.continueClickRegistrator.WaitProcess();
            analytics.SendStepEvent(step);
        }
    }

    /// <summary>Darkens all but one button, and points at it until it is clicked.</summary>
    public static IEnumerator InsistOn(
        this LobbyMainFlowScenariosContext lobby, TutorialOverlayMenu overlay, RectTransform button, IClickRegistrator click, Action? refresh = null)
    {
        overlay.EnableCurtain();
        overlay.AddFollowingStencilHole(button);
        overlay.AddFollowingOverlayItem(lobby.scenariosContext.configuration.tutorialOverlayConfig.generalPrefabs.helperHand, button);
        yield return click.WaitProcess(refresh);
        overlay.Clear();
        overlay.LiftCurtain();
    }

    /// <summary>An empty overlay, above any that is there, for as long as the process runs.</summary>
    public static IEnumerator RunWithOverlay(this LobbyMainFlowScenariosContext lobby, Func<TutorialOverlayMenu, IEnumerator> process)
    {
        var shown = lobby.tutorialOverlayMenuManager.ShowMenuImmediately<TutorialOverlayMenu>();
        yield return process(shown.menu);
        lobby.tutorialOverlayMenuManager.HideCurrentMenuImmediately(shown.hideMenuHandler);
    }
}
