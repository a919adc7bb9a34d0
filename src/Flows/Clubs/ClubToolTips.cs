using Client.Scenarios.Flows.ToolTips;
using Client.Ui.Clubs;
using Client.Ui.ToolTips.Content;
using Common.Localization;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios;

/// <summary>What the cards of one screen explain when they are clicked.</summary>
internal sealed class ClubToolTips(LobbyMainFlowScenariosContext lobby)
{
    private readonly IToolTipsManager _manager = lobby.toolTipsManager;
    private IToolTipHandler? _last;

    public Builder AddTo(Builder clicks, IClubWidget card) => clicks
        .AddAction(card.winToolTipClickRegistrator, () => _last = _manager.ShowText(card.winToolTip))
        .AddAction(card.lossToolTipClickRegistrator, () => _last = _manager.ShowText(card.lossToolTip))
        .AddAction(card.lockedToolTipClickRegistrator, () => _last = _manager.ShowText(card.lockedToolTip))
        .AddAction(card.rewardToolTipClickRegistrator, () => _last = _manager.ShowText(card.rewardToolTip))
        .AddAction(card.progressToolTipClickRegistrator, () => ShowClubProgressToolTip(card))
        .AddAction(card.maxProgressToolTipClickRegistrator, () => ShowAvatarRewardToolTip(card));

    /// <summary>The back key closes a screen without the press that closes a tool tip.</summary>
    public void Hide() => _manager.HideIfShown(_last);

    private void ShowClubProgressToolTip(IClubWidget card)
    {
        var club = lobby.scenariosContext.clubsViewModel.GetClub(card.clubIndex);
        var (setup, missing, number) = (card.progressToolTip, club.maxClubPoints - club.clubPoints, club.clubIndex + 1);
        var text = missing > 0 ? Texts.Get(setup.unfinishedKey, missing, number) : Texts.Get(setup.maxProgressKey, number);
        _last = _manager.Show(setup, new UntitledToolTipContext(text));
    }

    private void ShowAvatarRewardToolTip(IClubWidget card)
    {
        var avatar = lobby.scenariosContext.clubMaxProgressRewardsViewModel.GetView(card.clubIndex).avatar.good;
        _last = _manager.ShowGood(card.avatarRewardToolTipSetup, avatar);
    }
}
