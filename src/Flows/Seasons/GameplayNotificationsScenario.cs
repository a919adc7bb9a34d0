using System.Collections;
using Client.GameplayNotificationsProviders;
using Client.Ui.Roads;
using Client.Ui.Seasons;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>Beside the lobby: shows the missions' progress card by card, unless a flow holds it back. Dismissing one drops all that wait.</summary>
public sealed class GameplayNotificationsScenario(LobbyMainFlowScenariosContext lobby, IMenuManager menuManager)
{
    /// <summary>What a player is granted counts at once, and only then does a flow come to reveal it.</summary>
    private const float SecondsToReveal = .3f;

    private ScenariosContext scenarios => lobby.scenariosContext;
    private GameplayNotifications.IController queue => scenarios.gameplayNotificationsController;
    private bool canShow => !scenarios.gameplayNotificationsDisplayLocker.isLocked && !lobby.mainFlowMenuManager.inTransition
        && queue.HasNotification<MissionNotification>();

    public IEnumerator Process()
    {
        while (true)
        {
            if (canShow)
                yield return Pace.calm.Wait(SecondsToReveal);
            if (canShow)
            {
                var card = scenarios.missionsViewModel.GetNotificationCard(queue.ConsumeNotification<MissionNotification>());
                yield return menuManager.Run<MissionsGameplayNotificationMenu, MissionNotificationCardWidget.Context>(card, LifeCycle);
            }

            yield return null;
        }
    }

    private IEnumerator LifeCycle(MissionsGameplayNotificationMenu menu)
    {
        var (dismissed, inTheWay) = (new CancellationToken(), new CancellationToken());
        var show = menu.ShowNotification(dismissed, inTheWay);
        yield return new Builder()
            .AddAction(menu.clickRegistrator, dismissed.CancelRequest)
            .AddAction(menu.swipeRegistrator, new(0, 1), dismissed.CancelRequest)
            .Build().LoopProcess(() => show.isFinished, () =>
            {
                // such a flow has begun under the card
                if (scenarios.gameplayNotificationsDisplayLocker.isLocked)
                    inTheWay.CancelRequest();
            });
        if (dismissed.IsCancellationRequested())
            queue.ConsumeNotifications<MissionNotification>();
    }
}
