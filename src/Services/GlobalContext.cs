/*
 * Gathers the services of the game in one object, so that code which needs several can be handed
 * this alone. It has no logic: each property is required and init-only, so whoever creates the
 * context must name them all in the initializer, and none can be swapped later. A new property
 * therefore breaks the build wherever a context is created until it is set there too. All values
 * must exist before the context does, so a service cannot be given the finished context in its
 * constructor.
 */
using Client.ExceptionsHandling;
using Client.Services.ConnectionMonitor;
using Client.Services.Language;
using Client.Services.LastExceptionRepository;
using Client.Services.Network;
using Orvex;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Http.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Platform;
using QuarnMobile.Platform.Client;
using QuarnMobile.Processes;
using QuarnMobile.SoundManager;
using QuarnMobile.Storage;
using QuarnMobile.Ui.Snapshots;

namespace Client;

/// <summary>The services of one run of the game. The root builds them and takes them down; this only hands them out.</summary>
public sealed class GlobalContext
{
    public required Device device { get; init; }
    /// <summary>
    /// Code that asks this for the time, and not DateTime.Now, can be run with another TimeProvider
    /// that sets the time itself.
    /// </summary>
    public required TimeProvider clock { get; init; }
    /// <summary>
    /// One generator for all who use it, so each draw changes what the next caller gets. An
    /// instance made with a seed is not thread-safe.
    /// </summary>
    public required Random random { get; init; }
    public required IEventListener beforePlatformRestart { get; init; }
    public required IEventListener beforePlatformQuit { get; init; }
    /// <summary>
    /// Several namespaces have an IController or an IModel, so these types are written with enough
    /// of their namespace to tell them apart.
    /// </summary>
    public required QuarnMobile.Platform.Quit.IController platformQuit { get; init; }
    public required QuarnMobile.Platform.Restart.IController platformRestart { get; init; }
    public required IBundleInfoProvider bundleInfoProvider { get; init; }
    public required QuarnMobile.Platform.ITimer platformTimer { get; init; }
    /// <summary>
    /// The kind of timer Facebook takes for its timeouts, while EventStream takes an ITimer.
    /// </summary>
    public required IPausableTimer pausableTimer { get; init; }
    public required IPausableApplication pausableApplication { get; init; }
    public required IClipboard platformClipboard { get; init; }
    public required QuarnMobile.PlatformPcChecker.IDriver platformPcChecker { get; init; }
    public required int buildNumber { get; init; }
    public required string updateUrl { get; init; }

    /// <summary>An address that is only a path is a page of the local server.</summary>
    public required Func<string, string> getWebAddress { get; init; }
    public required TimeSpan storeReviewOperationMinRequiredTime { get; init; }

    public required ILogger logger { get; init; }
    /// <summary>
    /// Given as the class itself, though Facebook and EventStream ask only for an IProcessor.
    /// </summary>
    public required ParallelProcessor parallelProcessor { get; init; }
    public required IProcessorDriver processorDriver { get; init; }
    public required IDefaultExceptionHandler processDefaultExceptionHandler { get; init; }
    public required IExceptionHandlerSelector exceptionHandlerSelector { get; init; }
    public required LastExceptionRepository lastExceptionRepository { get; init; }
    public required Storage storage { get; init; }
    public required QuarnMobile.ProcessViewer.DataProvider.IController processViewerDataProvider { get; init; }
    public required Language language { get; init; }

    public required ISoundManager soundManager { get; init; }
    public required Common.MusicController.IMusicController musicController { get; init; }
    public required QuarnMobile.Gyroscope.IModel gyroscopeModel { get; init; }
    public required QuarnMobile.Gyroscope.IEvents gyroscopeEvents { get; init; }
    public required RenderTexturesPool renderTexturesPool { get; init; }
    public required ISnapshotFiller snapshotFiller { get; init; }

    public required Network network { get; init; }
    public required IHttpClientDriver httpClient { get; init; }
    public required ConnectionsMonitor connectionsMonitor { get; init; }
    public required ConnectionsMonitorManager connectionsMonitorManager { get; init; }
    public required PublicIpProvider publicIpProvider { get; init; }

    /// <summary>
    /// Reading and acting are handed out apart here and in the pairs below, so a class that only
    /// needs to look can be given the model alone.
    /// </summary>
    public required LocalAccount.IModel localAccountModel { get; init; }
    public required LocalAccount.IController localAccountController { get; init; }
    public required Services.Analytics.ISender analyticsSender { get; init; }
    public required ClientBaseParameters clientBaseParameters { get; init; }
    public required EventsContext analyticsEventsContext { get; init; }
    public required Services.Analytics.ScenariosStackProvider.IModel scenariosStackProviderModel { get; init; }
    public required QuarnMobile.Pushmetry.Analytics.ISender pushmetryAnalyticsSender { get; init; }
    public required QuarnMobile.TrackWell.IModel trackWellModel { get; init; }
    public required QuarnMobile.TrackWell.IController trackWellController { get; init; }
    public required Services.AdMerra.AdMerra adMerraService { get; init; }
    public required QuarnMobile.AdsTracking.IModel adsTrackingModel { get; init; }
    public required QuarnMobile.AdsTracking.IController adsTrackingController { get; init; }
    /// <summary>
    /// The Facebook class is both its own model and its own controller. This and facebookController
    /// should come from the same object, or the state read here would not follow the requests made
    /// there.
    /// </summary>
    public required QuarnMobile.Facebook.IModel facebookModel { get; init; }
    public required QuarnMobile.Facebook.IController facebookController { get; init; }
    public required QuarnMobile.SignInWithApple.Login.IModel signInWithAppleLoginModel { get; init; }
    public required QuarnMobile.SignInWithApple.Login.IController signInWithAppleLoginController { get; init; }
    public required Services.Supportico.IModel supporticoModel { get; init; }
    public required Services.Supportico.IEvents supporticoEvents { get; init; }
    public required Services.Supportico.IController supporticoController { get; init; }
    public required Services.Supportico.IPresenter supporticoPresenter { get; init; }
    public required Services.IapStore.IIapStore iapStore { get; init; }
    public required QuarnMobile.StoreReview.IDriver storeReview { get; init; }
}
