using Client.DataModels.LobbyTopPanel;
using Client.LobbyTopPanelsVisualization.MainPanel;
using Client.Ui.LobbyTopMenu;
using QuarnMobile.SoundManager;

namespace Client.Scenarios.TopPanels.LobbyMain.Slots;

using Content = LobbyTopMenu.Context;

/// <summary>What each slot of the top panel shows, for one login.</summary>
public sealed class TopPanelSlots
{
    private readonly ScenariosContext _context;
    private readonly Slot<Content.BackButton> _backButton;
    private readonly Slot<Content.Profile> _playerProfile;
    private readonly Slot<Content.CurrentMenuName> _currentMenuName;
    private readonly Slot<Content.ClubsPoints> _clubsPoints;
    private readonly Slot<Content.CuesProgressPoints> _cuesProgressPoints;
    private readonly Slot<Content.Currency> _hardCurrency;
    private readonly Slot<Content.Currency> _softCurrency;
    private readonly Slot<Content.PveEnergy> _pveEnergy;
    private readonly Slot<Content.Mail> _mail;

    public TopPanelSlots(ScenariosContext context)
    {
        _context = context;
        var player = context.player;

        // of two clicks in one frame the earlier slot's counts
        all =
        [
            _backButton = new(state => state.backButton, menu => menu.backButtonSlotWidget, _ => new()),
            _playerProfile = new(state => state.playerProfile, menu => menu.playerProfileSlotWidget, _ => CreateProfile()),
            _currentMenuName = new(state => state.currentMenuName, menu => menu.currentMenuNameSlotWidget, CreateMenuName),
            _clubsPoints = new(state => state.rating, menu => menu.clubsPointsSlotWidget, CreateClubsPoints),
            _hardCurrency = Currency(state => state.hardCurrency, menu => menu.hardCurrencySlotWidget,
                player.hardCurrencyModel, context.lobbyTopPanelLastWatchedHardCurrencyCountRepository),
            _softCurrency = Currency(state => state.softCurrency, menu => menu.softCurrencySlotWidget,
                player.softCurrencyModel, context.lobbyTopPanelLastWatchedSoftCurrencyCountRepository),
            _cuesProgressPoints = new(state => state.cuesProgressionPoints, menu => menu.cuesProgressPointsSlotWidget, CreateCuesProgressPoints),
            _pveEnergy = new(state => state.pveEnergy, menu => menu.pveEnergySlotWidget, CreatePveEnergy,
                new(context.lobbyTopPanelLastWatchedPveEnergyTicketsCountRepository, () => player.pveEnergyTicketsModel.amount)),
            _mail = new(state => state.mail, menu => menu.mailSlotWidget, _ => new(context.mailBadgesCounter.GetCount())),
        ];

        context.playerAvatar.onAvatarChanged += _playerProfile.SetDirty;
        context.playerProfileBadgesCounterViewModel.playerProfileBadgeCounter.onCountChanged += _playerProfile.SetDirty;
        player.nicknameEvents.onNicknameChanged += _playerProfile.SetDirty;
        player.premiumNicknameEvents.onActivated += _playerProfile.SetDirty;
        player.premiumNicknameEvents.onDeactivated += _playerProfile.SetDirty;
        player.accountProgressEvents.onProgressUpdated += _playerProfile.SetDirty;
        player.newestLeaguesEvents.onLeagueStateChanged += _playerProfile.SetDirty;
        player.clubsEvents.onPointsAdded += (_, _) => _clubsPoints.SetDirty();
        player.cuesCollectionProgressionEvents.onPointsAdded += _ => _cuesProgressPoints.SetDirty();
        player.spinWheelEvents.onBecameAvailable += _clubsPoints.SetDirty;
        context.rewardsBadgesCounterViewModel.rewardsBadgesCounter.onCountChanged += _clubsPoints.SetDirty;
        context.rewardsBadgesCounterViewModel.rewardsBadgesCounter.onCountChanged += _cuesProgressPoints.SetDirty;
        player.firstLeagueTutorialEvents.onLeagueStateChanged += _clubsPoints.SetDirty;
        player.firstLeagueTutorialEvents.onLeagueStateChanged += _cuesProgressPoints.SetDirty;
        player.pveEnergyTicketsEvents.onAmountChanged += _pveEnergy.SetDirty;
        player.pveEnergyTicketsAutoRechargeEvents.onStartRechargeCycle += _pveEnergy.SetDirty;
        player.pveEnergyTicketsAutoRechargeEvents.onStopRecharge += _pveEnergy.SetDirty;
        player.pveEnergyFreePeriodEvents.onActivated += _pveEnergy.SetDirty;
        player.pveEnergyFreePeriodEvents.onDurationAdded += _pveEnergy.SetDirty;
        player.pveEnergyFreePeriodEvents.onExpired += _pveEnergy.SetDirty;
        context.mailBadgesCounter.onCountChanged += _mail.SetDirty;
    }

    internal ISlot[] all { get; }

    internal Content CreateMenuContext(Context.AllowedState declaration) => new()
    {
        backButton = _backButton.Create(declaration),
        profile = _playerProfile.Create(declaration),
        currentMenuName = _currentMenuName.Create(declaration),
        clubsPoints = _clubsPoints.Create(declaration),
        cuesProgressPoints = _cuesProgressPoints.Create(declaration),
        hardCurrency = _hardCurrency.Create(declaration),
        softCurrency = _softCurrency.Create(declaration),
        pveEnergy = _pveEnergy.Create(declaration),
        mail = _mail.Create(declaration),
    };

    private Content.Profile CreateProfile() => new(
        _context.playerAvatar.CreateCurrentProfileAvatar(),
        _context.player.nicknameModel.nickname,
        _context.player.premiumNicknameModel.isActive,
        _context.player.accountProgressModel.levelIndex)
    {
        accountProgressBackground = _context.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab(),
        notificationsCount = _context.playerProfileBadgesCounterViewModel.playerProfileBadgeCounter.GetCount(),
    };

    private Content.ClubsPoints CreateClubsPoints(SlotContext slot)
    {
        var summary = _context.generalProgressRoadMapViewModel.GetSummaryView();
        summary.displayBadge = _context.tutorialsDataModel.IsOnboardingFinished();
        return new(summary, slot.buttonHandler != null);
    }

    private Content.CuesProgressPoints CreateCuesProgressPoints(SlotContext slot)
    {
        var summary = _context.cuesProgressionPointsSummaryViewModel.GetSummaryView();
        summary.displayBadge = _context.tutorialsDataModel.IsOnboardingFinished();
        return new(summary, slot.buttonHandler != null);
    }

    private Content.PveEnergy CreatePveEnergy(SlotContext slot)
    {
        var (player, tickets) = (_context.player, _context.player.pveEnergyTicketsModel);
        var shownAmount = (int)_context.lobbyTopPanelLastWatchedPveEnergyTicketsCountRepository.count;
        var freePeriod = CountDownTo(player.pveEnergyFreePeriodModel.expirationUtc);
        return new(
            freePeriod != null
                ? new Content.PveEnergy.FreePeriodMode(freePeriod)
                : new Content.PveEnergy.TicketsMode(shownAmount, tickets.maxAmount, CountDownTo(player.pveEnergyTicketsAutoRechargeModel.endUtc)),
            isButtonActive: slot.buttonHandler != null && freePeriod == null && Math.Max(shownAmount, tickets.amount) < tickets.maxAmount);
    }

    private Ui.CountdownTimerContext? CountDownTo(DateTime? endUtc)
        => endUtc is { } end ? new() { timeLeftProvider = _context.timerDataModel.CountDownTo(end) } : null;

    private Content.CurrentMenuName CreateMenuName(SlotContext slot)
        => new(_context.localizationModel.GetText(((CurrentMenuNameContext)slot).menuNameLocalizationKey));

    private Slot<Content.Currency> Currency(
        Func<Context.AllowedState, SlotContext?> findContext, Func<LobbyTopMenu, CurrencySlotWidget> findWidget,
        Player.Currency.IModel balance, LastWatchedCountRepository lastWatched)
        => new(findContext, findWidget, slot => new(lastWatched.count, slot.buttonHandler != null), new(lastWatched, () => balance.amount, PlayCountingSound));

    private ISound PlayCountingSound()
        => _context.globalContext.soundManager.PlaySoundUi(_context.coreConfiguration.soundsConfig.hardCurrencyCounterChangeSoundName, 0);
}
