/*
 * Runs a push-messaging service and an analytics service over one SDK and settles, after the SDK's
 * dependency check, whether both are started or given up. The constructor creates the two on a
 * shared processor and starts InitializationProcess, which awaits the check and then walks the
 * services. Service holds the flag that makes a second decision throw. Until Initialize has been
 * called, instance is null and initialized is false.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.ErrorsHandling;
using QuarnMobile.PlatformOrvex;
using QuarnMobile.Pushmetry.Analytics;
using QuarnMobile.Pushmetry.CloudMessaging;

namespace QuarnMobile.Pushmetry;

public interface IPushmetrySdk : IPredefinedNames
{
    /// <summary>Answers whether the service can be used on this device.</summary>
    IAsyncOperation<bool> CheckAndFixDependencies();

    IAsyncOperation<string> RequestToken();
    void EnableAnalyticsCollection();
    void LogEvent(string name, Parameter[] parameters);
}

/// <summary>The outside service for milestones and push messages. None of its failures reaches a caller.</summary>
public sealed class PushmetryManager
{
    private readonly SdkProcessor _processor = new("[PushmetryClock]");
    private readonly CloudMessenger _cloudMessenger;
    private readonly Analytics.Analytics _analytics;

    private PushmetryManager(IPushmetrySdk sdk)
    {
        _cloudMessenger = new CloudMessenger(sdk, _processor);
        _analytics = new Analytics.Analytics(sdk, _processor);
        // Comes last because the process reads both service fields when it decides about them.
        _processor.StartProcess(() => InitializationProcess(sdk));
    }

    public static PushmetryManager? instance => PerEngine<PushmetryManager>.instance;
    public static bool initialized => instance != null;

    public IModel cloudMessengerModel => _cloudMessenger;
    public ISender analyticsSender => _analytics;
    public IErrorsRepository errorsRepository => _processor.errorsRepository;

    public static PushmetryManager Initialize(IPushmetrySdk sdk) =>
        PerEngine<PushmetryManager>.Create(() => new PushmetryManager(sdk), "Attempt to initialize PushmetryManager twice");

    private IEnumerator InitializationProcess(IPushmetrySdk sdk)
    {
        IAsyncOperation<bool>? check = null;
        // The decision sits in finally so that a check that throws still gives both services up.
        // If the SDK call itself throws, check stays null and the pattern below does not match,
        // just as for a false result.
        try
        {
            check = sdk.CheckAndFixDependencies();
            yield return check.AwaitWithExceptionRethrow();
        }
        finally
        {
            foreach (var service in (Service[])[_cloudMessenger, _analytics])
            {
                if (check is { result: true })
                    service.Initialize();
                else
                    service.Invalidate();
            }
        }
    }
}

/// <summary>Is either started or given up, once.</summary>
internal abstract class Service(string name)
{
    private bool _needInitialization = true;

    public void Initialize()
    {
        Decide();
        Start();
    }

    public void Invalidate()
    {
        Decide();
        GiveUp();
    }

    protected abstract void Start();

    protected virtual void GiveUp() { }

    private void Decide()
    {
        if (!_needInitialization)
            throw new Exception($"{name} is already initialized");
        // Cleared before Start or GiveUp runs, so a service whose Start throws cannot be decided a
        // second time.
        _needInitialization = false;
    }
}
