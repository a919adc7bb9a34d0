using Orvex;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Platform;
using QuarnMobile.Processes;
using QuarnMobile.TrackWell.Events;

namespace QuarnMobile.TrackWell;

/// <summary>Nothing but <see cref="initialized"/> may be asked before the initialization.</summary>
public interface IModel
{
    bool initialized { get; }

    /// <summary>The question where the install came from has been answered, with data or without.</summary>
    bool HasInstallReferrerRequestResult();

    bool IsInstallReferrerRequestSuccessResult();
    Dictionary<string, object?>? GetInstallReferrer();
}

public interface IController
{
    event Action? onInitializationFinished;

    /// <summary>Until then nothing may be sent.</summary>
    bool initializationFinished { get; }

    void Initialize(string publicPlayerId);
    void SendEvent(BaseEvent @event);

    void LogAdRevenue(
        string? monetizationNetworkName, MediationNetworkType mediationNetworkType, string currency, double revenue,
        IReadOnlyDictionary<string, string>? additionalParams);
}

public interface IUninstallTokenProvider
{
    bool IsTokenReceived();
    string? GetToken();
}

public enum MediationNetworkType { AdMerra = 0 }

public sealed class Config
{
    /// <summary>Stands in for the service when present.</summary>
    public Emulator? emulator;

    public Credentials? credentials;

    public sealed class Emulator
    {
        public bool organic;
        public string? invitedByPublicPlayerId;
        public TimeSpan installReferrerDelay;
    }

    public sealed class Credentials
    {
        public required string devKey;
        public required string googlePlayAppId;
        public required string appStoreAppId;
    }
}

/// <summary>The outside service that knows where an install came from, and hears of milestones and ad revenue.</summary>
public sealed class TrackWell(
    ITimer platformTimer, IProcessor parallelProcessor, ILogger logger, IUninstallTokenProvider uninstallTokenProvider, Config config,
    Device device, ITrackWellSdk? sdk)
{
    private readonly Implementation _implementation = config switch
    {
        { emulator: { } emulator } => new Emulator(platformTimer, parallelProcessor, logger, emulator),
        { credentials: { } credentials } when sdk != null => new Real.Real(
            Real.TrackWellWrapper.instance
                ?? Real.TrackWellWrapper.Create(sdk, credentials.devKey, device.isIos ? credentials.appStoreAppId : credentials.googlePlayAppId),
            platformTimer, parallelProcessor, logger, uninstallTokenProvider),
        _ => new Dummy(logger),
    };

    public IModel model => _implementation;
    public IController controller => _implementation;
}
