/*
 * Wires the third-party services of a run, such as ads, analytics, notifications, support and the
 * store, to their platform layers. Services that depend on others are created after them:
 * analytics feeds the ads and the notifications monitor, and push messaging supplies the uninstall
 * token and an error repository. Notifications and store review fall back to dummy drivers when
 * their layer is missing. Deinitialize closes down those that need it, dependents before what they
 * use where it matters.
 */
using Client.Services.AdMerra;
using Client.Services.ClientLoadingProfiler;
using Client.Services.IapStore;
using Client.Services.Notifications;
using Client.Services.NotificationsMonitor;
using Client.Services.SdkExceptionsHandling;
using Client.Services.Supportico;
using Client.Services.TrackWell;
using QuarnMobile.AdsTracking;
using QuarnMobile.Facebook;
using QuarnMobile.Http.Client;
using QuarnMobile.PlatformOrvex.Client;
using QuarnMobile.Pushmetry;
using QuarnMobile.SignInWithApple.Login;
using QuarnMobile.TrackWell;
using NotificationDrivers = QuarnMobile.Notifications.Drivers;
using NotificationsConfigModel = Client.ViewConfigs.Notifications.ConfigModel;
using ReviewDrivers = QuarnMobile.StoreReview.Drivers;
using Schema = Client.Services.LocalStorage.Schema;

namespace Client.PlatformOrvex;

using Analytics = Services.Analytics.Analytics;

/// <summary>The game's side of all services that others run, each over its layer of the platform.</summary>
public sealed class OutsideServices
{
    private readonly QuarnMobile.Notifications.IDriver _notificationsDriver;
    /// <summary>
    /// Kept only so that Deinitialize can reach it, as no property exposes it.
    /// </summary>
    private readonly SupporticoLanguageSetter _supporticoLanguageSetter;

    public OutsideServices(Basics basics, PlatformLayers layers, IHttpClientDriver httpClient, Texts texts, NotificationsConfigModel reminders)
    {
        var (config, device, timer, processor, logger) = (basics.config, basics.engine.device, basics.platformTimer, basics.parallelProcessor, basics.logger);

        // Opens a profiler block that also covers the store review driver and ends at
        // SetUntrackedBlock.
        basics.profiler.SetBlock(ClientLoadingProfilerBlocks.CreateNotificationsDriver);
        // The choice depends on whether a layer is present, not on the device: with one the
        // Android driver is used on any system, without one the dummy takes its place.
        _notificationsDriver = layers.notifications is { } center
            ? new NotificationDrivers.AndroidDriver(center, new(BundleInfoProvider.ProductName), processor, timer, basics.storage, Schema.scheduledNotifications)
            : new NotificationDrivers.DummyDriver(logger, processor, timer);
        storeReview = layers.review is { } review ? new ReviewDrivers.AndroidDriver(processor, review) : new ReviewDrivers.DummyDriver();
        basics.profiler.SetUntrackedBlock();

        // An existing manager is reused, in which case layers.push isn't looked at; only the first
        // creation takes it.
        pushmetry = PushmetryManager.instance ?? PushmetryManager.Initialize(layers.push);
        analytics = new Analytics(
            basics.localAccount.publicPlayerId, timer, logger, basics.storage, processor, httpClient,
            config.analytics.endpoint, config.buildNumber, basics.bundleInfoProvider.version, config.analytics.httpSenderDriver);
        var uninstallTokenProvider = new UninstallTokenProvider(pushmetry.cloudMessengerModel, device);
        trackWell = new TrackWell(timer, processor, logger, uninstallTokenProvider, config.trackWell, device, layers.attribution);
        // Anything that isn't iOS takes the Android unit, a desktop included.
        var rewardedAdUnitId = device.isIos ? config.adMerra.iosRewardedAdUnitId : config.adMerra.androidRewardedAdUnitId;
        adMerra = new AdMerra(basics.storageDriver, analytics, trackWell.controller, analytics.clientBaseParameters, new(rewardedAdUnitId), layers.ads, logger);
        // Stored ad rewards belong to the account, so clearing the account clears them as well.
        basics.localAccount.onCleared += adMerra.rewardsStorage.Clear;
        // Made after pushmetry and adMerra because it gathers errors from the repositories of
        // both.
        sdkErrorsHandler = new ErrorsHandler(basics.storage, logger, config.buildNumber, pushmetry.errorsRepository, adMerra.errorsRepository);

        // The three delays come from the reminders configuration in a fixed order: from the start
        // of the day, before its end, and between two notifications.
        notifications = new Notifications(
            _notificationsDriver,
            new(reminders.GetFromDayStartMinDelay(), reminders.GetBeforeDayEndMinDelay(), reminders.GetMinIntervalBetweenNotifications()),
            texts.model, processor, basics.engine.frame.clock, basics.engine.random);
        // Also listens through the events before restart and before quit, which Basics owns.
        notificationsMonitor = new NotificationsMonitor(
            notifications.scheduler, analytics, analytics.clientBaseParameters, basics.pausableApplication, basics.beforeRestartEvent, basics.beforeQuitEvent);

        supportico = new Supportico(config.buildNumber, basics.bundleInfoProvider.version, basics.localAccount, config.supportico, device, layers.support);
        // Connects the current language to the support controller, so supportico has to exist
        // first.
        _supporticoLanguageSetter = new SupporticoLanguageSetter(texts.language, supportico.controller);
        iapStore = new IapStore(config.iapCurrencyBuyer, layers.store, basics.preferences);
        adsTracking = new AdsTracking(processor, device, layers.advertisingId);
        facebook = new Facebook(basics.pausableTimer, processor, device, layers.facebook);
        signInWithAppleLogin = new Login(layers.apple);
    }

    public QuarnMobile.StoreReview.IDriver storeReview { get; }
    public PushmetryManager pushmetry { get; }
    public Analytics analytics { get; }
    public TrackWell trackWell { get; }
    public AdMerra adMerra { get; }
    public ErrorsHandler sdkErrorsHandler { get; }
    public Notifications notifications { get; }
    public NotificationsMonitor notificationsMonitor { get; }
    public Supportico supportico { get; }
    public IapStore iapStore { get; }
    public AdsTracking adsTracking { get; }
    public Facebook facebook { get; }
    public Login signInWithAppleLogin { get; }

    /// <summary>
    /// The order matters: the language setter goes before supportico, adMerra and the notifications
    /// monitor before analytics, and the notifications driver last, after the monitor that works
    /// over it.
    /// </summary>
    public void Deinitialize()
    {
        signInWithAppleLogin.Deinitialize();
        adMerra.Deinitialize();
        sdkErrorsHandler.Deinitialize();
        _supporticoLanguageSetter.Deinitialize();
        notificationsMonitor.Deinitialize();
        analytics.Deinitialize();
        supportico.Deinitialize();
        _notificationsDriver.Deinitialize();
    }
}
