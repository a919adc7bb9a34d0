using System.Collections;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Scenarios.Flows.ToolTips;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.Clubs;
using Client.Ui.Equipment;
using Client.Ui.ToolTips.Content;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.PlayerEventActions.ClubUnlocking;

/// <summary>Celebrates a club's news on a stage of its own.</summary>
public sealed class ClubUnlockingScenario(LobbyMainFlowScenariosContext lobby, ClubNews news)
{
    private readonly ScenariosContext _context = lobby.scenariosContext;
    private readonly IMenuManager _menus = lobby.mainFlowMenuManager;
    private readonly PlayerProfileButtonHandler _profile = new();
    private readonly MailButtonHandler _mail = new();

    /// <summary>From the lobby: the conditions, whose comets start from the top panel, and then the opening.</summary>
    public IEnumerator Process() => lobby.RunScreen<ClubUnlockingMenu, ClubUnlockingMenu.Context>(
        new ContextBuilder().WithPlayerProfile(_profile)
            .WithMail(lobby.scenariosContext.tutorialsDataModel.IsOnboardingFinished() ? _mail : null)
            .WithCuesProgressionPoints(null).WithRating(null).WithSoftCurrency(null).WithHardCurrency(null),
        CreateMenuContext(), ClubUnlockConditionsProcess);

    /// <summary>From the list of clubs, which has shown the conditions on its own card: the stage takes that card's place at once.</summary>
    /// <param name="refreshList">Runs before the list is seen again.</param>
    public IEnumerator FromClubSelectionProcess(Action refreshList)
    {
        var panel = lobby.topPanelsContextStackController.PushContext(LobbyTopPanelsVisualization.Context.hidden);
        var shown = _menus.ShowMenuImmediately<ClubUnlockingMenu, ClubUnlockingMenu.Context>(CreateMenuContext());
        yield return UnlockProcess(shown.menu);
        var hiding = _menus.StartHideCurrentMenu(shown.hideMenuHandler);
        lobby.topPanelsContextStackController.PopContext(panel);
        refreshList();
        yield return hiding.WaitFinishedProcess();
    }

    private ClubUnlockingMenu.Context CreateMenuContext() => new()
    {
        clubContext = _context.clubsViewModel.GetClubWidgetContext(news.clubIndex, IClubWidget.AnimationMode.Skelmo),
        clubCues = _context.cueViewModel.GetCues(lobby.player.clubUnlockingModel.GetDroppableCues(news.clubIndex))
    };

    private IEnumerator ClubUnlockConditionsProcess(ClubUnlockingMenu menu)
    {
        yield return news.RevealConditions(menu.clubWidget, () => SingleConditionTapToContinueProcess(menu));
        if (news.needUnlock)
            yield return UnlockProcess(menu);
    }

    private IEnumerator SingleConditionTapToContinueProcess(ClubUnlockingMenu menu)
    {
        yield return Delay(.33);
        yield return TapToContinueProcess(menu);
    }

    private IEnumerator UnlockProcess(ClubUnlockingMenu menu)
    {
        yield return UnlockingAnimationProcess(menu.clubWidget);
        var fireworks = lobby.PlaySound(sounds => sounds.fireworksLoopSoundName).SetLooped(true);
        yield return TapToContinueProcess(menu);

        menu.ShowRewards();
        yield return menu.clubUnlockingWidget.PlayExpandAnimation().WaitFinishedProcess();
        menu.clubUnlockingWidget.ShowCuesPage();
        fireworks.Stop();
        yield return TapToContinueProcess(menu, menu.clubUnlockingWidget.cuesContainers);
        yield return lobby.player.clubUnlockingController.SetUnlocked().WaitFinishedProcess();
    }

    private IEnumerator UnlockingAnimationProcess(ClubWidget card)
    {
        yield return Delay(1);
        lobby.PlaySound(sounds => sounds.unlockClubSoundName);
        var flash = new AnimationEventHandler();
        var opening = card.PlayUnlockAnimation(flash);
        while (!flash.isTriggered)
            yield return null;
        yield return new IAsyncOperation[] { opening, card.PlayUnlockFireworkAnimation() }.WaitAllFinishedProcesses();
    }

    private IEnumerator TapToContinueProcess(ClubUnlockingMenu menu, params IEnumerable<CueInfoToolTipContainer> cues)
    {
        var tapped = new CancellationToken();
        // the panel's buttons lead nowhere else from here
        var builder = new Builder().AddAction(menu.tapToContinueClickRegistrator, tapped.CancelRequest)
            .AddAction(_profile, tapped.CancelRequest).AddAction(_mail, tapped.CancelRequest);
        foreach (var cue in cues)
            builder.AddAction(cue.toolTipClickRegistrator, () => ShowCueToolTip(cue));
        var clicks = builder.Build();
        // a click during the show would else skip the page unseen
        clicks.ResetConditions();
        menu.SetTapMode();
        return clicks.LoopProcess(tapped);
    }

    private void ShowCueToolTip(CueInfoToolTipContainer card) => lobby.toolTipsManager.Show(
        card.toolTip, new CueInfoToolTipContext(card.cue, _context.cuesCollectionRankBonusesViewModel.GenerateCurrentRankBonusesView()));

    private object Delay(double seconds) => lobby.globalContext.platformTimer.CreateDelay(TimeSpan.FromSeconds(seconds));
}
