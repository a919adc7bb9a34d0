/*
 * Runs the profile dialog and leads each click to the scenario or tooltip behind it. CreateContext
 * takes a full snapshot of the player and the view models, and the loop's callback takes a new one
 * when the player's revision differs from _shownRevision. Scenarios opened from here therefore
 * report nothing back; what they change in the player shows through the revision. The support
 * badge has an event of its own, which Process listens to while the dialog runs.
 */
using System.Collections;
using Client.Player;
using Client.Scenarios.Flows.ToolTips;
using Client.Ui.PlayerProfile;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using static Client.Ui.PlayerProfile.AccountSecurityWidget;

namespace Client.Scenarios.PlayerProfile;

public sealed class PlayerProfileScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly ScenariosContext _context = lobby.scenariosContext;
    private readonly GlobalContext _globalContext = lobby.globalContext;
    private readonly IPlayer _player = lobby.player;
    private readonly CancellationToken _closed = new();
    /// <summary>
    /// Read at construction, before Process builds the first context. A change in between costs one
    /// extra refresh and isn't missed.
    /// </summary>
    private int _shownRevision = lobby.player.revision;

    /// <summary>
    /// The account must have a public id by the time the profile opens; the ! checks nothing.
    /// </summary>
    private string publicPlayerId => _globalContext.localAccountModel.publicPlayerId!;

    public IEnumerator Process()
    {
        var answers = _context.playerProfileBadgesCounterViewModel.supporticoBadgesCounter;
        // Attached before the first context is built, so an answer that arrives after the badge
        // was read still leads to a refresh.
        answers.onCountChanged += OnSupportAnswered;
        yield return lobby.RunDialog<PlayerProfileMenu, PlayerProfileMenu.Context>(CreateContext(), LifeCycleProcess);
        answers.onCountChanged -= OnSupportAnswered;
    }

    /// <summary>
    /// Used for both the linked and the available accounts. Each argument adds its flag or None, so
    /// two true values give both flags combined.
    /// </summary>
    private static ExternalAccounts Flags(bool facebook, bool apple) =>
        (facebook ? ExternalAccounts.Facebook : ExternalAccounts.None) | (apple ? ExternalAccounts.SignInWithApple : ExternalAccounts.None);

    /// <summary>
    /// Each click creates its scenario anew, as several of them hold a cancellation token that is
    /// spent after one run. The Apple sign-in is also given the menu, because it shows an expired
    /// token there.
    /// </summary>
    private IEnumerator LifeCycleProcess(PlayerProfileMenu menu) => new Builder()
        .AddClosing(menu, _closed.CancelRequest)
        .AddAction(menu.avatarClickRegistrator, () => new SelectAvatarScenario(lobby).Process())
        .AddAction(menu.ratingToolTipClickRegistrator, () => lobby.toolTipsManager.ShowText(menu.ratingToolTipSetup))
        .AddAction(menu.playerIdCopyClickRegistrator, () => PlayerIdCopyProcess(menu))
        .AddAction(menu.accountProgressToolTipClickRegistrator, () => lobby.toolTipsManager.ShowText(menu.accountProgressToolTipSetup))
        .AddAction(menu.sandwichMenuClickRegistrator, () => new ProfileSettingsScenario(lobby).Process())
        .AddAction(menu.facebookClickRegistrator, () => new AttachUserScenario(lobby).FacebookAttachProcess())
        .AddAction(menu.signInWithAppleClickRegistrator, () => new AttachUserScenario(lobby).SignInWithAppleAttachProcess(menu))
        .AddAction(menu.changeNameClickRegistrator, () => new ChangeNicknameScenario(lobby).Process())
        .AddAction(menu.cuesCollectionProgressClickRegistrator, () => lobby.toolTipsManager.ShowText(menu.cuesCollectionProgressToolTipSetup))
        .Build().LoopProcess(_closed, () =>
        {
            // Passed by ref so that the check can move the field on to the revision it has seen;
            // otherwise each later pass would refresh again.
            if (_player.HasChangedSince(ref _shownRevision))
                menu.Refresh(CreateContext());
        });

    /// <summary>Support's service isn't the game's server, so the player's revision knows nothing of it.</summary>
    private void OnSupportAnswered() => _shownRevision = -1;

    /// <summary>
    /// The tooltip comes after the copy and is the player's only sign that it happened.
    /// </summary>
    private void PlayerIdCopyProcess(PlayerProfileMenu menu)
    {
        _globalContext.platformClipboard.CopyToClipboard(publicPlayerId);
        lobby.toolTipsManager.ShowText(menu.playerIdCopyToolTipSetup);
    }

    /// <summary>
    /// Builds the whole view each time, so a refresh needn't know what changed. attachedAccounts
    /// tells which sign-ins are linked, while availableAccounts tells which can be offered here:
    /// Facebook once its state is Initialized, Apple if the login model supports it.
    /// </summary>
    private PlayerProfileMenu.Context CreateContext()
    {
        var stats = _player.statsModel;
        return new()
        {
            avatar = _context.playerAvatar.CreateCurrentProfileAvatar(),
            nickname = _player.nicknameModel.nickname,
            nicknameIsGolden = _player.premiumNicknameModel.isActive,
            publicPlayerId = publicPlayerId,
            roadMapSummaryView = _context.generalProgressRoadMapViewModel.GetSummaryView(),
            playerStats = new(stats.softCurrencyEarned, stats.totalMatches, stats.wonMatches, stats.highestWinStreak, stats.ballsPotted, stats.clearTables),
            attachedAccounts = Flags(_player.facebookModel.isAttached, _player.signInWithAppleModel.isAttached),
            availableAccounts = Flags(_globalContext.facebookModel.state == QuarnMobile.Facebook.State.Initialized, _globalContext.signInWithAppleLoginModel.isSupported),
            badgesCounterView = _context.playerProfileBadgesCounterViewModel.GetView(),
            accountProgressView = _context.accountProgressViewModel.GetCurrentProgressView(),
            levelBackground = _context.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab(),
            cuesCollectionProgress = _context.cuesProgressionPointsSummaryViewModel.GenerateCuesCollectionProgressContext(),
        };
    }
}
