using System.Collections;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.Pve;
using Client.Ui.Pve;
using static Client.UI.LockedByTotalClubPoints.LockedByTotalClubPointsMenu;

namespace Client.Scenarios.LobbyScenario;

// the card that leads to the episodes
partial class LobbyScenario
{
    private PveLobbyButtonWidget.ActiveContext activePveContext => new(scenarios.pveBadgesCounterViewModel.totalBadgesCounter.GetCount());

    private PveLobbyButtonWidget.IContext CreatePveLobbyButtonWidgetContext() => player.pveActivityModel switch
    {
        _ when !isOnboardingFinished => new PveLobbyButtonWidget.OnboardingContext(),
        { killed: true } => new PveLobbyButtonWidget.KilledContext(),
        { active: true } => activePveContext,
        var locked => new PveLobbyButtonWidget.LockedByTotalClubPointsContext(locked.unlockRating)
    };

    private void WatchEpisodes()
    {
        scenarios.pveBadgesCounterViewModel.totalBadgesCounter.onCountChanged += Refreshes(
            menu => menu.pveLobbyButtonWidget.SetTotalBadgesCount(activePveContext.totalBadgesCount));
        player.pveActivityEvents.onActivated += Refreshes(menu =>
        {
            if (!isOnboardingFinished)
                return;
            _flyingEffectsToShow.Clear();
            menu.pveLobbyButtonWidget.ChangeContext(activePveContext);
        }, isShow: true);
    }

    private IEnumerator OnPveClicked(PveLobbyButtonWidget button)
    {
        if (!isOnboardingFinished)
            yield return new LockedByTotalClubPointsScenario(lobby).Process(LockedMode.HustlerQuest);
        else if (player.pveActivityModel.killed)
            lobby.toolTipsManager.ShowText(button.killedToolTipSetup);
        else if (player.pveActivityModel.active)
            yield return new PveRootMenuScenario(lobby).Process();
        else
            lobby.toolTipsManager.ShowText(button.unAvailableToolTipSetup, player.pveActivityModel.unlockRating);
    }
}
