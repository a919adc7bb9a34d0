using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Ui.Clubs;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.PlayerEventActions.ClubMaxProgressRewards;

/// <summary>A club is full of points. Claiming its avatar is the only way out.</summary>
public sealed class ClubMaxProgressRewardsScenario(LobbyMainFlowScenariosContext lobby)
{
    private static readonly TimeSpan _stillTime = TimeSpan.FromSeconds(1);

    public IEnumerator Process(int clubIndex)
    {
        var card = lobby.scenariosContext.clubsViewModel.GetClubWidgetContext(clubIndex, IClubWidget.AnimationMode.Animator);
        return lobby.RunDialog<ClubMaxProgressRewardsMenu, ClubMaxProgressRewardsMenu.Context>(
            new() { clubContext = card, rewards = new() { avatar = card.club.maxProgressRewardsView.avatar.good } },
            menu => LifeCycleProcess(clubIndex, menu));
    }

    private IEnumerator LifeCycleProcess(int clubIndex, ClubMaxProgressRewardsMenu menu)
    {
        yield return lobby.globalContext.platformTimer.CreateDelay(_stillTime);
        lobby.PlaySound(sounds => sounds.unlockClubSoundName);
        yield return menu.PlayPlacingElementsAnimation().WaitFinishedProcess();
        menu.ShowClaimButton();

        var claimed = new CancellationToken();
        var clicks = new Builder().AddAction(menu.claimClickRegistrator, () => ClaimRewardsProcess(clubIndex, claimed));
        yield return new ClubToolTips(lobby).AddTo(clicks, menu.clubWidget).Build().LoopProcess(claimed);
    }

    private IEnumerator ClaimRewardsProcess(int clubIndex, CancellationToken claimed)
    {
        yield return new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.clubMaxProgressRewardsController.ConfirmWatched(clubIndex));
        claimed.CancelRequest();
    }
}
