/*
 * Finds out whether the device lets its advertising id be used, and hands the id to adults only.
 * Initialize starts a process that asks the iOS or Android service, waits for the player's answer
 * if iOS has none yet, and then sets the age. Until then advertisingId is Limited, as it stays on
 * other devices. ChangeAge alters what is handed out without asking the device again.
 */
using System.Collections;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Processes;

namespace QuarnMobile.AdsTracking;

/// <summary>What a phone knows of tracking: iOS asks the player, Android has a setting.</summary>
public interface IAdvertisingIdService
{
    AuthorizationStatus GetTrackingAuthorizationStatus();
    /// <summary>
    /// The callback carries no answer, so the status has to be read again afterwards.
    /// </summary>
    void RequestTrackingAuthorization(Action onAnswered);
    bool IsLimitAdTrackingEnabled();
    string GetAdvertisingId();
}

public enum AuthorizationStatus { NotDetermined = 0, Restricted = 1, Denied = 2, Authorized = 3 }

public enum Age { NotSpecified = 0, Child = 1, Adult = 2 }

public interface IAdvertisingId
{
    bool isLimited { get; }
    string value { get; }
}

/// <summary>
/// A null id means limited, and value then throws, so check isLimited first.
/// </summary>
public sealed class AdvertisingId(string? id) : IAdvertisingId
{
    public static readonly AdvertisingId Limited = new(null);

    public bool isLimited => id == null;
    public string value => id ?? throw new Exception("Advertising id is limited");
}

public interface IModel
{
    bool initialized { get; }

    /// <summary>Only an adult's is handed out.</summary>
    IAdvertisingId advertisingId { get; }

    /// <summary>The device's own answer, whatever the age.</summary>
    bool limitedByUser { get; }
}

public interface IController
{
    IAsyncOperation Initialize(Age age);
    void ChangeAge(Age age);
}

/// <summary>Asks the device once for its advertising id. Only a phone has one.</summary>
public sealed class AdsTracking(IProcessor parallelProcessor, Device device, IAdvertisingIdService service) : IModel, IController
{
    private AdvertisingId _advertisingId = AdvertisingId.Limited;
    /// <summary>
    /// Starts as NotSpecified, which keeps the id back before initialization.
    /// </summary>
    private Age _age;

    public IModel model => this;
    public IController controller => this;
    public bool initialized { get; private set; }
    /// <summary>
    /// Worked out at each read: after ChangeAge from Child to Adult, the stored id is given out at
    /// once.
    /// </summary>
    public IAdvertisingId advertisingId => _age == Age.Adult ? _advertisingId : AdvertisingId.Limited;
    /// <summary>
    /// Also true before the device has answered, and on one that is neither iOS nor Android.
    /// </summary>
    public bool limitedByUser => _advertisingId.isLimited;

    public IAsyncOperation Initialize(Age age) => initialized
        ? throw new Exception("AdsTracking has already been initialized")
        : parallelProcessor.StartAsyncOperation(() => InitializationProcess(age));

    /// <summary>
    /// Refused before initialization, whose last step would overwrite the age.
    /// </summary>
    public void ChangeAge(Age age) => _age = initialized ? age : throw new Exception("AdsTracking has not been initialized yet");

    /// <summary>
    /// Sets initialized last, so whoever sees it true finds the device's answer settled.
    /// </summary>
    private IEnumerator InitializationProcess(Age age)
    {
        if (device.isIos)
            yield return AskIos();
        else if (device.isAndroid)
            AskAndroid();
        (initialized, _age) = (true, age);
    }

    private IEnumerator AskIos()
    {
        // An answer given earlier stands, and the player isn't asked again.
        if (service.GetTrackingAuthorizationStatus() == AuthorizationStatus.NotDetermined)
        {
            var isAnswered = false;
            service.RequestTrackingAuthorization(() => isAnswered = true);
            while (!isAnswered)
                yield return null;
        }
        // Read afresh, since the player may just have answered. Any status but Authorized leaves
        // the id Limited.
        if (service.GetTrackingAuthorizationStatus() == AuthorizationStatus.Authorized)
            _advertisingId = new AdvertisingId(service.GetAdvertisingId());
    }

    private void AskAndroid()
    {
        // Covers both calls: if either throws, the assignment is never reached and the id stays
        // Limited.
        try
        {
            if (!service.IsLimitAdTrackingEnabled())
                _advertisingId = new AdvertisingId(service.GetAdvertisingId());
        }
        catch (Exception)
        {
            // a phone without the service counts as one that limits tracking
        }
    }
}
