using System.Collections;
using Client.GameplayNotificationsProviders;
using Client.Ui.Seasons;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios;

/// <summary>Beside the lobby: shows the missions' progress card by card, unless a flow holds it back. Dismissing one drops all that wait.</summary>
public sealed class GameplayNotificationsScenario(ScenariosContext scenarios, IMenuManager menuManager)
{
    private GameplayNotifications.IController queue => scenarios.gameplayNotificationsController;

    public IEnumerator Process()
    {
        while (true)
        {
            if (!scenarios.gameplayNotificationsDisplayLocker.isLocked && queue.HasNotification<MissionNotification>())
            {
                var card = scenarios.missionsViewModel.GetNotificationCard(queue.ConsumeNotification<MissionNotification>());
                yield return menuManager.Run<MissionsGameplayNotificationMenu, MissionNotificationCardWidget.Context>(card, LifeCycle);
            }

            yield return null;
        }
    }

    private IEnumerator LifeCycle(MissionsGameplayNotificationMenu menu)
    {
        var dismissed = new CancellationToken();
        var show = menu.ShowNotification(dismissed);
        yield return new Builder()
            .AddAction(menu.clickRegistrator, dismissed.CancelRequest)
            .AddAction(menu.swipeRegistrator, new(0, 1), dismissed.CancelRequest)
            .Build().LoopProcess(() => show.isFinished);
        if (dismissed.IsCancellationRequested())
            queue.ConsumeNotifications<MissionNotification>();
    }
}
