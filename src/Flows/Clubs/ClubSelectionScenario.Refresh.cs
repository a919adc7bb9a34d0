using System.Collections;
using Client.Scenarios.PlayerEventActions.ClubUnlocking;
using Client.Ui.Clubs;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.ClubSelectionScenario;

partial class ClubSelectionScenario
{
    private static readonly TimeSpan _pauseBeforeNews = TimeSpan.FromSeconds(.5);

    /// <summary>News may already be waiting when the list opens.</summary>
    private int _shownRevision = -1;

    private bool _vipBrawlDirty;

    private BaseMatchEntryContext[] CreateEntries()
    {
        var entries = scenarios.clubsViewModel.GetAllClubs(scenarios.seasonAssistantViewModel.GetTokensForWinningView()).ToList();
        if (scenarios.vipBrawlViewModel.GetVipBrawlEventWidgetContext() is { } brawl)
            entries.Insert(scenarios.vipBrawlViewModel.GetVipBrawlWidgetPositionIndex(), brawl);
        return [.. entries];
    }

    private void RefreshVipBrawl(ClubSelectionMatchMenu menu)
    {
        if (_vipBrawlDirty)
            menu.RefreshClubsList(CreateEntries());
        _vipBrawlDirty = false;
        var (index, dueIndex) = (menu.GetVipBrawlEventWidgetIndex(), scenarios.vipBrawlViewModel.GetVipBrawlWidgetPositionIndex());
        if (player.vipBrawlFacade.eventActive && index != dueIndex)
            menu.ChangeClubPosition(index, dueIndex);
    }

    private void OnVipBrawlStateChanged() => _vipBrawlDirty = true;

    private IEnumerator RefreshProcess(ClubSelectionMatchMenu menu)
    {
        RefreshVipBrawl(menu);
        RefreshCards(menu);
        if (scenarios.clubsViewModel.IsAnyClubUnlockAnimationReadyToShow())
            yield return ClubsUnlockConditionsProcess(menu);
    }

    private void RefreshCards(ClubSelectionMatchMenu menu)
    {
        foreach (var card in menu.clubWidgets.OfType<IClubWidget>())
        {
            var club = scenarios.clubsViewModel.GetClub(card.clubIndex);
            card.UpdateClubPoints(club.clubPoints);
            card.SetUnlocked(club.isUnlocked);
            card.SetRatingConditionUnlockState(club.ratingConditionUnlocked);
            card.SetCuesCollectionLevelConditionUnlockState(club.cuesCollectionLevelConditionUnlocked);
            card.SetProgressRewardsCollected(club.maxProgressRewardsView.collected);
            card.SetSeasonBadge(scenarios.seasonAssistantViewModel.GetTokensForWinningView());
        }
    }

    private IEnumerator ClubsUnlockConditionsProcess(ClubSelectionMatchMenu menu)
    {
        menu.HideTutorialHints();
        menu.BlockProcessing();
        // a drag that began earlier could else take the card out of view
        menu.DisableScroll();
        foreach (var news in ClubNews.Find(lobby))
        {
            yield return lobby.globalContext.platformTimer.CreateDelay(_pauseBeforeNews);
            yield return menu.ScrollToClub(news.clubIndex).WaitFinishedProcess();
            yield return news.RevealConditions(menu.GetClubWidget(news.clubIndex)!);
            if (news.needUnlock)
                yield return new ClubUnlockingScenario(lobby, news).FromClubSelectionProcess(() => RefreshCards(menu));
        }
        menu.EnableScroll();
        menu.UnblockProcessing();
        menu.SetTutorialHint(GetPrioritizedMetaTutorial());
    }
}
