using Client.DataModels.ClientPrefs;
using Client.GameplayNotificationsProviders;
using Client.NotificationsProviders;
using Client.Player;
using Client.Services.Notifications;
using Client.ViewConfigs;
using Common.Core.Configuration;
using Common.ScenesLoader;
using QuarnMobile.Notifications;
using TextFormatting;

namespace Client.Scenarios;

/// <summary>
/// All that the flows of one login work with: the player, and the models derived from it. The constructor has one line a member,
/// each after those that it takes; an area declares its members in a file of its own.
/// </summary>
public sealed partial class ScenariosContext
{
    public ScenariosContext(
        GlobalContext globalContext,
        IPlayer player,
        Configuration configuration,
        IScenesLoader scenesLoader,
        CoreConfiguration coreConfiguration,
        QuarnMobile.Localization.IModel localizationModel,
        ITimePostfixes localizationTimePostfixes,
        IScheduler notificationsScheduler,
        INotificationFactory notificationFactory)
    {
        this.globalContext = globalContext;
        this.player = player;
        this.configuration = configuration;
        this.scenesLoader = scenesLoader;
        this.coreConfiguration = coreConfiguration;
        this.localizationModel = localizationModel;
        this.localizationTimePostfixes = localizationTimePostfixes;

        timerDataModel = new(player.timer);
        premiumDropConditionDataModel = new(player);
        cueDataModel = new(player, premiumDropConditionDataModel);
        deckDataModel = new(player);
        cuesCollectionProgressionStagesDataModel = new(player.cuesCollectionProgressionModel);
        cuesCollectionRankBonusesViewModel = new(player.cuesCollectionProgressionModel, coreConfiguration.cuesConfig);
        cuesProgressionPointsSummaryViewModel = new(cuesCollectionProgressionStagesDataModel, player.cuesCollectionProgressionModel);
        cueViewModel = new(coreConfiguration.cuesConfig, player.cueChargesModel, cueDataModel, localizationModel, timerDataModel);
        cuesCollectionViewModel = new(player.cuesCollectionModel, cueViewModel, cueDataModel);
        playerAssistantDataModel = new(player);
        playerAssistantProgressionDataModel = new(player.assistantsProgressionModel);
        assistantBaseViewModel = new(player.assistantsProgressionModel, localizationModel, configuration.assistants);
        coreParametersBoostersDataModel = new(player);
        coreParametersBoostersViewModel = new(player, configuration.coreParametersBoostersConfig, localizationModel, coreParametersBoostersDataModel);
        tutorialsDataModel = new(player, playerAssistantDataModel, cueDataModel);
        reactionsCollectionViewModel = new(player, configuration.reactions, localizationModel);
        _clubForShow = new(player.clubsModel, player.clubsEvents);
        clubUnlockingDataModel = new(player.clubUnlockingModel);
        searchOpponentViewModel = new(configuration.searchOpponentViewConfig, globalContext.random);
        pottedBallsRewardDataModel = new(player.pottedBallsRewardModel, timerDataModel);
        pvePitfallDataModel = new(player.pvePitfallEventModel, player.pvePitfallEventEvents);
        matchControlPreferences = new(player.clientPrefsModel, player.clientPrefsController, player.clientPrefsEvents);
        playerAvatar = new(globalContext, player, configuration);
        lootBoxViewModel = new(configuration.lootBoxViews, localizationModel);
        accountProgressViewModel = new(player.accountProgressModel);
        eventTokensViewModel = new(player.bullsEyeFreeTokensModel, player.bullsEyePaidTokensModel, configuration.eventTokensViewConfig);
        goodsViewModel = new(this);
        iapPriceViewModel = new(player.iapCurrencyBuyerModel, player.iapCurrencyBuyerEvents);
        pricesViewModel = new(iapPriceViewModel);
        playerAssistantProgressionViewModel = new(playerAssistantProgressionDataModel, goodsViewModel, player.assistantsProgressionModel);
        assistantViewModel = new(player, assistantBaseViewModel, playerAssistantProgressionViewModel);
        playerAssistantViewModel = new(player, playerAssistantProgressionDataModel, assistantViewModel);
        playerAssistantsViewModel = new(player.assistantsCollectionModel, playerAssistantViewModel, configuration.assistants);
        reactionDirectSaleViewModel = new(player, goodsViewModel, pricesViewModel);
        reactionsSetsViewModel = new(
            configuration.reactions, reactionsCollectionViewModel, reactionDirectSaleViewModel, localizationModel, player.reactionsCollectionModel);
        deckViewModel = new(this);
        equipmentBadgesCounterViewModel = new(player, cueDataModel);
        equipmentViewModel = new(this);
        adSlotsWatchedFlagRepository = new(player.softCurrencyBuyerAdSlotsEvents);
        shopViewModel = new(this);
        softCurrencyAdPromotion = new(this);
        Analytics.MonetizationCounter.Analytics.Watch(player, globalContext.trackWellController, globalContext.pushmetryAnalyticsSender);
        currencyDataModel = new(player.softCurrencyBuyerHardSlotsModel, player.hardCurrencyModel);
        flyingEffectsViewModel = new(configuration.flyingEffectsViewConfig);
        clubMaxProgressRewardsViewModel = new(player.clubMaxProgressRewardsModel, goodsViewModel);
        clubsViewModel = new(
            player, configuration.clubViews, localizationModel, clubMaxProgressRewardsViewModel, cuesCollectionProgressionStagesDataModel, clubUnlockingDataModel);
        slotLootBoxesDataModel = new(player, timerDataModel, globalContext.adMerraService.rewardedAdUnit.model);
        slotLootBoxesViewModel = new(this);
        spinWheelDataModel = new(player);
        spinWheelViewModel = new(this);
        trickShotsViewModel = new(localizationModel);
        dailyCheckInDataModel = new(player.dailyCheckInModel, timerDataModel);
        dailyCheckInViewModel = new(goodsViewModel, dailyCheckInDataModel);
        generalProgressRoadMapDataModel = new(player);
        generalProgressRoadMapViewModel = new(goodsViewModel, generalProgressRoadMapDataModel);
        cuesCollectionProgressionViewModel = new(this);
        rewardsBadgesCounterViewModel = new(this);
        rewardsScreenViewModel = new(this);
        mailbox = CreateMailbox();
        mailBadgesCounter = new(mailbox);
        playerProfileBadgesCounterViewModel = new(globalContext, player);
        _gameplayNotifications = new(new NotificationComparer());
        MissionsListener.Listen(_gameplayNotifications, player.missionEvents);
        lobbyTopPanelLastWatchedHardCurrencyCountRepository = new(player.hardCurrencyModel.amount);
        lobbyTopPanelLastWatchedPveEnergyTicketsCountRepository = new(player.pveEnergyTicketsModel.amount);
        lobbyTopPanelLastWatchedSoftCurrencyCountRepository = new(player.softCurrencyModel.amount);
        notificationsScheduler.Register(new SlotLootBoxes(notificationFactory, player.slotLootBoxesModel, player.timer));
        notificationsScheduler.Register(new DayBeginning(notificationFactory, globalContext.clock));
        notificationsScheduler.Register(new NotificationsProviders.Seasons(notificationFactory, player.seasonCoreModel, player.timer));
        notificationsScheduler.Register(new NotificationsProviders.WinStreak(notificationFactory, player.winStreakCoreModel, player.timer));
        notificationsScheduler.Register(new NotificationsProviders.VipBrawl(notificationFactory, player.vipBrawlFacadeModel, player.timer));
        promotionsChannel = new(offerPromotionProviders, globalContext.random);
        eventsPromotionsChannel = new(eventPromotionProviders, globalContext.random);
        introTutorialAnalytics = new(globalContext.analyticsSender, globalContext.clientBaseParameters);
        clubMatchAnalytics = new(globalContext.analyticsSender, globalContext.clientBaseParameters);
        winStreakMatchAnalytics = new(globalContext.analyticsSender, globalContext.clientBaseParameters);
        rateUsAnalytics = new(globalContext.analyticsSender, globalContext.clientBaseParameters);
        storeReviewAnalytics = new(globalContext.analyticsSender, globalContext.clientBaseParameters);
        reminder = new(player);
        leaguesPlacesCacheController = new(player.newestLeaguesModel, player.newestLeaguesLeaderboard, globalContext.parallelProcessor);
        firstLeaguePlacesCacheController = new(player.firstLeagueTutorialModel, player.firstLeagueTutorialController, globalContext.parallelProcessor);
        _playerEventActions = new(
            player, configuration, reminder, leaguesPlacesCacheController, firstLeaguePlacesCacheController,
            tutorialsDataModel.IsOnboardingFinished(), globalContext.logger);
    }

    public GlobalContext globalContext { get; }
    public IPlayer player { get; }
    public Configuration configuration { get; }
    public IScenesLoader scenesLoader { get; }
    public CoreConfiguration coreConfiguration { get; }
    public QuarnMobile.Localization.IModel localizationModel { get; }
    public ITimePostfixes localizationTimePostfixes { get; }

    public DataModels.Timer.DataModel timerDataModel { get; }
    public ViewModels.TrickShots.ViewModel trickShotsViewModel { get; }
    public MatchControlPreferences matchControlPreferences { get; }
}
