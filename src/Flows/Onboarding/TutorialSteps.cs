using System.Collections;
using Client.Scenarios.MetaTutorialAnalytics;
using Client.Ui.Tutorial;
using Client.Ui.TutorialOverlay;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>What all tutorials are made of.</summary>
public static class TutorialSteps
{
    /// <summary>An earlier click doesn't count.</summary>
    public static IEnumerator WaitProcess(this IClickRegistrator click)
    {
        var clicked = new CancellationToken();
        yield return new Builder().AddAction(click, clicked.CancelRequest).Build().LoopProcess(clicked);
    }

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

    /// <summary>An empty overlay, above any that is there, for as long as the process runs.</summary>
    public static IEnumerator RunWithOverlay(this LobbyMainFlowScenariosContext lobby, Func<TutorialOverlayMenu, IEnumerator> process)
    {
        var shown = lobby.tutorialOverlayMenuManager.ShowMenuImmediately<TutorialOverlayMenu>();
        yield return process(shown.menu);
        lobby.tutorialOverlayMenuManager.HideCurrentMenuImmediately(shown.hideMenuHandler);
    }
}
