using Client.Services.SdkExceptionsHandling;
using Common.GameplayProtocols.Player.ClientInitializer;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Application;
using QuarnMobile.Processes;

namespace Client.Player;

/// <summary>The player's state for one login, as the server tells it. Each area adds its modules' facets in a file of its own.</summary>
public partial interface IPlayer
{
    IRpcConnection connection { get; }

    /// <summary>
    /// Grows with each push but the clock's, and with the changes listed at the end of <see cref="Player"/>'s constructor.
    /// A screen that is filled as a whole remembers it, and is filled anew when it has grown.
    /// </summary>
    int revision { get; }
}

public sealed partial class Player : IPlayer
{
    private readonly ChangeCounter _changes;

    public Player(IRpcConnection connection, GlobalContext globalContext, IProcessor rpcsProcessor, ErrorsHandler sdkErrorsHandler, ServerContext serverContext)
    {
        this.connection = connection;
        _changes = new(rpcsProcessor);
        var context = new PlayerContext(_changes, connection, globalContext.logger);
        var milestones = new Milestones(globalContext.pushmetryAnalyticsSender, globalContext.trackWellController);

        globalContext.clientBaseParameters.sessionNumber = serverContext.session.sessionNumber;
        timer = new Timer.PlayerComponent(context with { rpcsProcessor = rpcsProcessor }, serverContext.timer, globalContext.platformTimer);
        _avatar = new(context, serverContext.avatar);
        _adCurrency = new(context, serverContext.adCurrency, globalContext.adMerraService.rewardsStorage);
        _avatarsCollection = new(context, serverContext.avatarsCollection);
        _newestLeagues = new(context, serverContext.leagues, globalContext.parallelProcessor);
        _leaguesPerks = new(context, serverContext.leaguesPerks);
        _nickname = new(context, serverContext.nickname);
        _clubs = new(context, serverContext.clubs, milestones);
        _clubUnlocking = new(context, serverContext.clubUnlocking);
        _clubMaxProgressRewards = new(context, serverContext.clubMaxProgressRewards, milestones);
        _softCurrency = new(context, serverContext.softCurrency, milestones);
        _hardCurrency = new(context, serverContext.hardCurrency, milestones);
        _clubMatch = new(context, serverContext.clubMatch, globalContext.parallelProcessor, _softCurrency);
        _ = new ClubMatchCounter.PlayerComponent(context, serverContext.clubMatchCounter, milestones);
        _cuesCollection = new(context, serverContext.cuesCollection);
        _cuesCollectionProgression = new(context, serverContext.cuesCollectionProgression);
        _cuesCollectionProgressionTutorial = new(context, serverContext.cuesCollectionProgressionTutorial);
        _winStreakTutorial = new(context, serverContext.winStreakTutorial);
        _cuesProgression = new(context, serverContext.cuesProgression);
        _cuesUpgrade = new(context);
        _cueCharges = new(context, serverContext.cueCharges);
        _coreParametersBoosters = new(context, serverContext.coreParametersBoosters);
        _coreParametersBoostersUnlock = new(context, serverContext.coreParametersBoostersUnlock);
        _coreParametersBoostersBuyer = new(context, serverContext.coreParametersBoostersBuyer);
        _coreParametersBoostersOffer = new(context, serverContext.coreParametersBoostersOffer);
        _progressionOffers = new(context, serverContext.progressionOffers);
        _firstIapGift = new(context, serverContext.firstIapGift);
        _reactionsCollection = new(context, serverContext.reactionsCollection);
        _reactionsDeck = new(context, serverContext.reactionsDeck);
        _reactionDirectSale = new(context, serverContext.reactionDirectSale);
        _reactionSource = new(serverContext.reactionSource);
        _cheats = new(context, serverContext.cheats);
        _slotLootBoxes = new(context, serverContext.slotLootBoxes);
        _slotLootBoxesAdsTimeSkipper = new(context, serverContext.slotLootBoxesAdsTimeSkipper);
        _deck = new(context, serverContext.deck);
        _playerProfileAnonymization = new(context);
        _assistantsCollection = new(context, serverContext.assistantsCollection);
        _assistantsEnergy = new(context, serverContext.assistantsEnergy);
        _assistantsProgression = new(context, serverContext.assistantsProgression, globalContext.parallelProcessor);
        _assistantsEnergyTokens = new(context, serverContext.assistantsEnergyTokens);
        LastException.PlayerComponent.Report(
            context, globalContext.parallelProcessor, globalContext.lastExceptionRepository, sdkErrorsHandler, globalContext.buildNumber);
        _introTutorial = new(context, serverContext.introTutorial, milestones);
        _firstMatchTutorial = new(context, serverContext.firstMatchTutorial, milestones);
        _selectAvatarAndNicknameTutorial = new(context, serverContext.selectAvatarAndNicknameTutorial);
        _secondMatchTutorial = new(context, serverContext.secondMatchTutorial);
        _thirdMatchTutorial = new(context, serverContext.thirdMatchTutorial);
        _cueGiftTutorial = new(context, serverContext.сueGiftTutorial);
        _firstLootBoxOpenTutorial = new(context, serverContext.firstLootBoxOpenTutorial);
        _welcomeLootBoxOpenTutorial = new(context, serverContext.secondLootBoxOpenTutorial);
        _selectCueTutorial = new(context, serverContext.selectCueTutorial);
        _upgradeCueTutorial = new(context, serverContext.upgradeCueTutorial);
        _coreParametersBoosterSelectTutorial = new(context, serverContext.coreParametersBoosterSelectTutorial);
        _selectAssistantTutorial = new(context, serverContext.selectAssistantTutorial);
        _lootBoxesBuyer = new(context, serverContext.lootBoxesBuyer);
        _softCurrencyBuyerAdSlots = new(context, serverContext.softCurrencyBuyerAdSlots);
        _softCurrencyBuyerHardSlots = new(context, serverContext.softCurrencyBuyerHardSlots);
        _hardCurrencyBuyer = new(context, serverContext.hardCurrencyBuyer);
        _directCueCardBuyer = new(context, serverContext.directCueCardBuyer);
        _iapCurrency = new(context, serverContext.iapCurrency);
        _iapCurrencyBuyer = new(
            context, serverContext.iapCurrencyBuyer, globalContext.parallelProcessor, globalContext.iapStore, timer, globalContext.pausableTimer,
            new(globalContext.trackWellController, globalContext.pushmetryAnalyticsSender));
        _stats = new(context, serverContext.stats);
        _pottedBallsReward = new(context, serverContext.pottedBallsReward);
        InstallReferrer.PlayerComponent.Report(context, globalContext.parallelProcessor, globalContext.trackWellModel, serverContext.installReferrer);
        _facebook = new(context, serverContext.facebook);
        _facebookAvatar = new(context);
        _signInWithApple = new(context, serverContext.signInWithApple);
        _accountProgress = new(context, serverContext.accountProgress);
        SupporticoContextUpdater.Watch(this, globalContext.supporticoController);
        _serverDelayedStopNotifier = new(context);
        _forceServerRedirect = new(context);
        _seasonPass = new(context);
        _seasonCore = new(context, serverContext.seasonCore, milestones);
        _finishedSeasons = new(context, serverContext.finishedSeasons);
        _lastChance = new(context, serverContext.lastChance);
        _missions = new(context, serverContext.missions);
        _bullsEyeFreeTokens = new(context, serverContext.bullsEyeFreeTokens);
        _bullsEyePaidTokens = new(context, serverContext.bullsEyePaidTokens);
        _bullsEye = new(context, serverContext.bullsEye);
        ClientIp.PlayerComponent.Report(context, globalContext.parallelProcessor, globalContext.publicIpProvider, serverContext.clientIp);
        _premiumNickname = new(context, serverContext.premiumNickname);
        _clubMatchSoftTutorials = new(context, serverContext.clubMatchSoftTutorials);
        _clubMatchCallingPocketTutorials = new(context, serverContext.clubMatchCallingPocketTutorials);
        _clientPrefs = new(context, serverContext.clientPrefs);
        _dailyCheckIn = new(context, serverContext.dailyCheckIn);
        _rateUs = new(context);
        _goodAccruals = new(context, serverContext.goodAccruals);
        _patchNotes = new(context, serverContext.patchNotes);
        _infoMessages = new(context, serverContext.infoMessages);
        _spinWheel = new(context, serverContext.spinWheel);
        _spinWheelSeasonBonus = new(context, serverContext.spinWheelSeasonBonus);
        _spinWheelDailyWatch = new(serverContext.spinWheelDailyWatch);
        _wheelTicketsStorage = new(context, serverContext.wheelTicketsStorage);
        _wheelTicketsBuyer = new(context, serverContext.wheelTicketsBuyer);
        _generalProgressRewards = new(context, serverContext.generalProgressRewards);
        _generalProgressRoadMap = new(context, serverContext.generalProgressRoadMap);
        _pveActivity = new(context, serverContext.pveActivity);
        _pveActivityMonitor = new(context, serverContext.pveActivityMonitor);
        _pveExtraHitsBoosterActivity = new(context, serverContext.pveExtraHitsBoosterActivity);
        _pveExtraHitsTicketsBooster = new(context, serverContext.pveExtraHitsTicketsBooster);
        _pveExtraHitsTicketsBoosterBuyer = new(context, serverContext.pveExtraHitsTicketsBoosterBuyer);
        _pveExtraHitsFreePeriodBooster = new(context, serverContext.pveExtraHitsFreePeriodBooster);
        _ = new Pve.Tickets.DragCueBall(context, serverContext.pveDragCueBallTicketsBooster);
        _ = new Pve.Tickets.ReverseStep(context, serverContext.pveReverseStepTicketsBooster);
        _ = new Pve.Tickets.RemoveClosedPocket(context, serverContext.pveRemoveClosedPocketTicketsBooster);
        _ = new Pve.Tickets.BlastHit(context, serverContext.pveBlastHitTicketsBooster);
        _pveBallRemovalTicketsBooster = new(context, serverContext.pveBallRemovalTicketsBooster);
        _pveBallRemovalTicketsBoosterBuyer = new(context, serverContext.pveBallRemovalTicketsBoosterBuyer);
        _pveBallRemovalBoosterActivity = new(context, serverContext.pveBallRemovalBoosterActivity);
        _pveBallRemovalFreePeriodBooster = new(context, serverContext.pveBallRemovalFreePeriodBooster);
        _pveExtraAccuracyBoosterActivity = new(context, serverContext.pveExtraAccuracyBoosterActivity);
        _pveExtraAccuracyTicketsBooster = new(context, serverContext.pveExtraAccuracyTicketsBooster);
        _pveExtraAccuracyTicketsBoosterBuyer = new(context, serverContext.pveExtraAccuracyTicketsBoosterBuyer);
        _pveExtraAccuracyFreePeriodBooster = new(context, serverContext.pveExtraAccuracyFreePeriodBooster);
        _pveEpisodes = new(context, serverContext.pveEpisodes);
        _pveEpisodesProgress = new(context, serverContext.pveEpisodesProgress);
        _pveEpisodeMatch = new(context);
        _pveWinStreakBonus = new(context, serverContext.pveWinStreakBonus);
        _pveBonusLevelsProgress = new(context, serverContext.pveBonusLevelsProgress);
        _pveEpisodeMatchLobby = new(context);
        _pveBonusLevelMatch = new(context);
        _pveBonusLevelMatchLobby = new(context);
        _pveCurrentMatchSelection = new(context, serverContext.pveCurrentMatchSelection);
        _pveEpisodeBallsCollections = new(context, serverContext.pveEpisodeBallsCollections);
        _pveEpisodeBallsCollectionReward = new(context, serverContext.pveEpisodeBallsCollectionReward);
        _pveEpisodeReward = new(context, serverContext.pveEpisodeReward);
        _pveEpisodeBallsWatcher = new(context, serverContext.pveEpisodeBallsWatcher);
        _pveEnergyTickets = new(context, serverContext.pveEnergyTickets);
        _pveEnergyFreePeriod = new(context, serverContext.pveEnergyFreePeriod);
        _pveEnergyTicketsAutoRecharge = new(context, serverContext.pveEnergyTicketsAutoRecharge);
        _pveMatchFreeAdEntry = new(context, serverContext.matchFreeAdEntry);
        _pveEnergyTicketsFullRechargeBuyer = new(context, serverContext.pveEnergyTicketsFullRechargeBuyer);
        _matchmaking = new(context, serverContext.matchmaking);
        _matchFinder = new(context, serverContext.matchFinder);
        _winStreakCore = new(context, serverContext.winStreakCore);
        _finishedWinStreaks = new(context, serverContext.finishedWinStreaks);
        _pveTreasureEvent = new(context, serverContext.pveTreasureEvent);
        _pveLikesEvent = new(context, serverContext.pveLikesEvent);
        _pvePitfallEvent = new(context, serverContext.pvePitfallEvent);
        _pveCoreTransmitter = new(context);
        _lootBoxExtraSlot = new(context, serverContext.lootBoxExtraSlot);
        _adViewsCounter = new(context, serverContext.adViewsCounter);
        _iapPurchasesCounter = new(context, serverContext.iapPurchasesCounter);
        _adsWinnerSoftBonus = new(context, serverContext.adsWinnerSoftBonus);
        _starterPack = new(context, serverContext.starterPack);
        _bankruptcyOffer = new(context, serverContext.bankruptcyOffer);
        _hardOffer = new(context, serverContext.hardOffer);
        _vipBrawlFacade = new(context, serverContext.vipBrawlFacade);
        _timeOffers = new(context, serverContext.timeOffers);
        _offersToShow = new(context, serverContext.offersToShow);
        _firstLeagueTutorial = new(context, serverContext.firstLeagueTutorial);

        // changed without a push, and shown by screens that follow the revision
        _avatarsCollection.onAvatarsWatched += _ => _changes.count++;
        _cueCharges.onCueAutoChargeChanged += _ => _changes.count++;
        _coreParametersBoosters.onBoosterWatched += _ => _changes.count++;

        globalContext.logger.Log(Severity.Info, new LogData("Player instantiated"));
    }

    public IRpcConnection connection { get; }
    public int revision => _changes.count;

    public void Deinitialize() => _iapCurrencyBuyer.Deinitialize();
}
