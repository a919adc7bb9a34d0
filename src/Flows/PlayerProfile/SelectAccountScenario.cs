/*
 * Lets the player choose between the current account and the one that a sign-in already belongs
 * to. Process describes both in the same form: the current one from the live models, the other
 * from the data in the exception, or with placeholders if there is none. Clicking a profile only
 * moves _selectedProfile; accounts are switched by ApplySelectedAccount, which runs on the select
 * button and ends in a restart request.
 */
using System.Collections;
using Client.Ui.ExternalAuthorization;
using Common.CancellationToken;
using Common.GameplayProtocols.Player.ExternalAuthorization;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Views;
using static Client.Ui.ExternalAuthorization.ExternalUserAlreadyAttachedMenu;

namespace Client.Scenarios.PlayerProfile;

/// <summary>Shows this account beside the one that a sign-in belongs to, and restarts into that if it is chosen.</summary>
public sealed class SelectAccountScenario(LobbyMainFlowScenariosContext lobby, UserAlreadyAttachedException alreadyAttached)
{
    private const string UnknownUserNickname = "<Unknown>";
    /// <summary>
    /// Only used for an account that came without profile data; a known one brings its own frame
    /// index.
    /// </summary>
    private const int UnknownUserAvatarFrameIndex = 0;

    private readonly ScenariosContext _context = lobby.scenariosContext;
    private readonly CancellationToken _closed = new();
    /// <summary>
    /// Starts on the player's own account, so the other is taken only after a click on it.
    /// </summary>
    private Profile _selectedProfile = Profile.Current;

    public IEnumerator Process() => lobby.RunDialog<ExternalUserAlreadyAttachedMenu, Context>(
        new(DescribeCurrent(), alreadyAttached.profileData is { } other ? Describe(other) : DescribeUnknown(), _selectedProfile), MenuLifecycleProcess);

    /// <summary>
    /// The profile clicks assign the field and pass the same value to the menu in one expression,
    /// so what is highlighted and what select will apply can't drift apart.
    /// </summary>
    private IEnumerator MenuLifecycleProcess(ExternalUserAlreadyAttachedMenu menu) => new Builder()
        .AddAction(menu.selectClickRegistrator, ApplySelectedAccount)
        .AddAction(menu.cancelClickRegistrator, _closed.CancelRequest)
        .AddClosing(menu, _closed.CancelRequest)
        .AddAction(menu.currentProfileClickRegistrator, () => menu.SetSelectedProfile(_selectedProfile = Profile.Current))
        .AddAction(menu.oldProfileClickRegistrator, () => menu.SetSelectedProfile(_selectedProfile = Profile.Old))
        .AddAction(menu.supportClickRegistrator, lobby.globalContext.supporticoPresenter.ShowRequestListGeneral)
        .Build().LoopProcess(_closed);

    private void ApplySelectedAccount()
    {
        if (_selectedProfile == Profile.Current)
            return;
        // All three values come from the refused attach, so no further request is made here. The
        // account is changed before the restart is requested, so that the game comes back up in
        // the new one.
        lobby.globalContext.localAccountController.ChangeAccount(alreadyAttached.loginToken, alreadyAttached.publicPlayerId, alreadyAttached.age);
        lobby.globalContext.platformRestart.Request();
    }

    /// <summary>
    /// Must list the same figures in the same order as Describe, since the arguments are positional
    /// and several are plain numbers that could be swapped unnoticed.
    /// </summary>
    private Context.PlayerProfile DescribeCurrent()
    {
        var player = lobby.player;
        return new(
            player.nicknameModel.nickname, player.premiumNicknameModel.isActive, _context.playerAvatar.CreateCurrentProfileAvatar(),
            player.clubsModel.GetTotalPoints(), player.statsModel.totalMatches, player.softCurrencyModel.amount, player.hardCurrencyModel.amount,
            _context.accountProgressViewModel.GetCurrentProgressView());
    }

    private Context.PlayerProfile Describe(UserAlreadyAttachedException.ProfileData other)
    {
        var avatars = _context.playerAvatar;
        // A key takes precedence and the url is used only if the key is null. The frame and the
        // crown are looked up separately, whichever of the two applies.
        var avatar = new ProfileAvatarView
        {
            avatarProvider = other.avatar.key is { } key ? avatars.CreateAvatarFromKey(key) : avatars.CreateUrlAvatar(other.avatar.url),
            frame = avatars.GetAvatarFrameSprite(other.avatar.frameIndex),
            vipBrawlCrown = avatars.GetCrownView(other.avatar.vipBrawlCrownKey),
        };
        // The progress view is built from the other account's level index and experience, as the
        // view model's current progress belongs to this player.
        return new(
            other.nickname, other.nicknameIsPremium, avatar, other.totalClubPoints, other.matchesCount, other.softCurrencyAmount, other.hardCurrencyAmount,
            _context.accountProgressViewModel.GetProgressView(other.accountProgress.levelIndex, other.accountProgress.experience));
    }

    /// <summary>
    /// Used when the exception has no profile data. The account can still be chosen, as
    /// ApplySelectedAccount needs only the token, id and age. Figures and progress are all 0, so
    /// the nickname and the placeholder avatar are what mark it as unknown.
    /// </summary>
    private Context.PlayerProfile DescribeUnknown()
    {
        var avatars = _context.playerAvatar;
        var avatar = new ProfileAvatarView { avatarProvider = avatars.CreatePlaceholderAvatar(), frame = avatars.GetAvatarFrameSprite(UnknownUserAvatarFrameIndex) };
        return new(UnknownUserNickname, false, avatar, 0, 0, 0, 0, _context.accountProgressViewModel.GetProgressView(0, 0));
    }
}
