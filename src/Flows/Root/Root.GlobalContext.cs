/*
 * Gathers what the start-up stages have built into the one GlobalContext that the scenarios and
 * game servers work with. Root.StartProcess calls it after Basics, Presentation, Texts, Transport
 * and OutsideServices exist, because members of all five are read here. Nearly everything is
 * passed on by reference, so the context shares its services with those stage objects, and
 * Root.Stop ends them through the stages and not through the context. Created on the spot are a
 * random generator, the clipboard, the PC checker's driver and the public IP provider.
 */
using QuarnMobile.Http.Client;
using QuarnMobile.Network.Utilities;
using QuarnMobile.PlatformOrvex.Client;
using QuarnMobile.PlatformPcChecker;

namespace Client.PlatformOrvex;

partial class Root
{
    /// <summary>
    /// Config values such as updateUrl and the "/ip" address are read once, during this call, so it
    /// has to follow config.Locate and platform.configure in StartProcess; a later change would not
    /// reach the values already taken. The exceptions handler and the gyroscope each fill two slots
    /// with the same object. The PC check answers true for PcFeature alone, and only on a device
    /// that is neither iOS nor Android: PcFeature on an Android device gives false, and so does
    /// another feature on a desktop.
    /// </summary>
    private GlobalContext CreateGlobalContext(
        Basics basics, Presentation presentation, Texts texts, Transport transport, HttpClient httpClient, OutsideServices outside) => new()
    {
        device = basics.engine.device,
        clock = basics.engine.frame.clock,
        random = basics.engine.random.CreateGenerator(),
        beforePlatformRestart = basics.beforeRestartEvent,
        beforePlatformQuit = basics.beforeQuitEvent,
        platformQuit = basics.platformQuit,
        platformRestart = basics.platformRestart,
        bundleInfoProvider = basics.bundleInfoProvider,
        platformTimer = basics.platformTimer,
        pausableTimer = basics.pausableTimer,
        pausableApplication = basics.pausableApplication,
        platformClipboard = new Clipboard(basics.engine.device),
        platformPcChecker = new PcChecker(feature => feature == PcChecker.PcFeature && basics.engine.device is { isIos: false, isAndroid: false }).driver,
        buildNumber = basics.config.buildNumber,
        updateUrl = basics.config.updateUrl,
        getWebAddress = basics.config.GetWebAddress,
        storeReviewOperationMinRequiredTime = basics.config.storeReview.minRequiredTime,

        logger = basics.logger,
        parallelProcessor = basics.parallelProcessor,
        processorDriver = basics.processorDriver,
        processDefaultExceptionHandler = basics.exceptionsHandler,
        exceptionHandlerSelector = basics.exceptionsHandler,
        lastExceptionRepository = basics.lastExceptionRepository,
        storage = basics.storage,
        processViewerDataProvider = _processViewerDataProvider,
        language = texts.language,

        soundManager = presentation.soundManager,
        musicController = presentation.musicController,
        gyroscopeModel = presentation.gyroscope,
        gyroscopeEvents = presentation.gyroscope,
        renderTexturesPool = presentation.renderTexturesPool,
        snapshotFiller = presentation.snapshotFiller,

        network = transport.network,
        httpClient = httpClient,
        connectionsMonitor = transport.connectionsMonitor,
        connectionsMonitorManager = transport.connectionsMonitorManager,
        publicIpProvider = new PublicIpProvider(basics.parallelProcessor, httpClient, basics.config.GetWebAddress("/ip")),

        localAccountModel = basics.localAccount.model,
        localAccountController = basics.localAccount.controller,
        analyticsSender = outside.analytics,
        clientBaseParameters = outside.analytics.clientBaseParameters,
        analyticsEventsContext = outside.analytics.analyticsEventsContext,
        scenariosStackProviderModel = outside.analytics.scenariosStackProviderModel,
        pushmetryAnalyticsSender = outside.pushmetry.analyticsSender,
        trackWellModel = outside.trackWell.model,
        trackWellController = outside.trackWell.controller,
        adMerraService = outside.adMerra,
        adsTrackingModel = outside.adsTracking.model,
        adsTrackingController = outside.adsTracking.controller,
        facebookModel = outside.facebook.model,
        facebookController = outside.facebook.controller,
        signInWithAppleLoginModel = outside.signInWithAppleLogin.model,
        signInWithAppleLoginController = outside.signInWithAppleLogin.controller,
        supporticoModel = outside.supportico.model,
        supporticoEvents = outside.supportico.events,
        supporticoController = outside.supportico.controller,
        supporticoPresenter = outside.supportico.presenter,
        iapStore = outside.iapStore,
        storeReview = outside.storeReview
    };
}
