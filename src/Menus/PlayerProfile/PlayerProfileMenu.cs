using Client.Ui.Base;
using Client.Ui.ToolTips;
using Client.Ui.Views.AccountProgress;
using Client.Ui.Views.PlayerProfile;
using Client.Ui.Widgets;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.PlayerProfile.AccountSecurityWidget;

namespace Client.Ui.PlayerProfile;

/// <summary>Who the player is, how far they have come, and the way to the settings.</summary>
public sealed partial class PlayerProfileMenu : ClosableMenu, IMenu<PlayerProfileMenu.Context>
{
    private UiInputClickRegistrator _avatarClickRegistrator;
    private ProfileAvatarWidget _avatarWidget;
    private CounterBadgeWidget _avatarCounterBadgeWidget;
    private PlayerNameWidget _playerNameWidget;
    private PlayerStatsWidget _playerStatsWidget;
    private ProgressRoadMapSummaryWidget _progressRoadMapSummaryWidget;
    private UiInputClickRegistrator _ratingToolTipClickRegistrator;
    private TitledToolTipSetup _ratingToolTipSetup;
    private Text _playerIdText;
    private UiInputClickRegistrator _playerIdCopyClickRegistrator;
    private UntitledToolTipSetup _playerIdCopyToolTipSetup;
    private UiInputClickRegistrator _accountProgressToolTipClickRegistrator;
    private TitledToolTipSetup _accountProgressToolTipSetup;
    private UiInputClickRegistrator _sandwichMenuClickRegistrator;
    private CounterBadgeWidget _sandwichCounterBadgeWidget;
    private AccountSecurityWidget _accountSecurityWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private AccountProgressExperienceWidget _accountProgressExperienceWidget;
    private CuesCollectionProgressWidget _cuesCollectionProgressWidget;
    private UiInputClickRegistrator _cuesCollectionProgressClickRegistrator;
    private TitledToolTipSetup _cuesCollectionProgressToolTipSetup;
    private UiInputClickRegistrator _changeNameClickRegistrator;

    public IClickRegistrator avatarClickRegistrator => _avatarClickRegistrator;
    public IClickRegistrator changeNameClickRegistrator => _changeNameClickRegistrator;
    public IClickRegistrator sandwichMenuClickRegistrator => _sandwichMenuClickRegistrator;
    public IClickRegistrator facebookClickRegistrator => _accountSecurityWidget.facebookClickRegistrator;
    public IClickRegistrator signInWithAppleClickRegistrator => _accountSecurityWidget.signInWithAppleClickRegistrator;
    public IClickRegistrator playerIdCopyClickRegistrator => _playerIdCopyClickRegistrator;
    public UntitledToolTipSetup playerIdCopyToolTipSetup => _playerIdCopyToolTipSetup;
    public IClickRegistrator ratingToolTipClickRegistrator => _ratingToolTipClickRegistrator;
    public TitledToolTipSetup ratingToolTipSetup => _ratingToolTipSetup;
    public IClickRegistrator accountProgressToolTipClickRegistrator => _accountProgressToolTipClickRegistrator;
    public TitledToolTipSetup accountProgressToolTipSetup => _accountProgressToolTipSetup;
    public IClickRegistrator cuesCollectionProgressClickRegistrator => _cuesCollectionProgressClickRegistrator;
    public TitledToolTipSetup cuesCollectionProgressToolTipSetup => _cuesCollectionProgressToolTipSetup;

    public void Prepare(Context context)
    {
        _playerIdText.text = $"UID: {context.publicPlayerId}";
        _progressRoadMapSummaryWidget.Refresh(context.roadMapSummaryView);
        _cuesCollectionProgressWidget.Fill(context.cuesCollectionProgress);
        SetSignInExpiredTextActive(false);
        Refresh(context);
    }

    /// <summary>What can change while the menu is open.</summary>
    public void Refresh(Context context)
    {
        _avatarWidget.Prepare(context.avatar);
        _playerNameWidget.SetText(context.nickname, context.nicknameIsGolden);
        _playerStatsWidget.SetContext(context.playerStats);
        _accountProgressLevelWidget.Prepare(context.accountProgressView.levelIndex, context.levelBackground);
        _accountProgressExperienceWidget.SetExperience(context.accountProgressView);
        _accountSecurityWidget.Refresh(context.attachedAccounts, context.availableAccounts);
        _sandwichCounterBadgeWidget.SetBadge(context.badgesCounterView.supporticoBadgesCount);
        _avatarCounterBadgeWidget.SetBadge(context.badgesCounterView.avatarBadgesCount);
    }

    public void SetSignInExpiredTextActive(bool isActive) => _accountSecurityWidget.SetSignInExpiredTextActive(isActive);

    public sealed record Context
    {
        public required ProfileAvatarView avatar { get; init; }
        public required string nickname { get; init; }
        public bool nicknameIsGolden { get; init; }
        public required string publicPlayerId { get; init; }
        public required Views.GeneralProgressRoadMap.SummaryView roadMapSummaryView { get; init; }
        public required PlayerStatsWidget.Context playerStats { get; init; }
        public ExternalAccounts attachedAccounts { get; init; }
        public ExternalAccounts availableAccounts { get; init; }
        public required BadgesCounterView badgesCounterView { get; init; }
        public required AccountProgressView accountProgressView { get; init; }
        public required CuesCollectionProgressWidget.Context cuesCollectionProgress { get; init; }

        /// <summary>The usual ball where there is none.</summary>
        public SceneObject? levelBackground { get; init; }
    }
}
