using Common;
using Quarn;
using QuarnMobile.Network.Application;

namespace Client.PlatformOrvex;

public static class ConfigLoader
{
    public static readonly string ConfigPath = Path.Combine(AppContext.BaseDirectory, "assets", "PlatformConfig.json");

    public static Config Load() => Serialization.FromJson<Config>(File.ReadAllText(ConfigPath));
}

/// <summary>Where the game's servers and services are, and how long it waits for them. Nothing of the play itself.</summary>
public sealed class Config
{
    public int maxFps;
    public int buildNumber;
    public required Network network;
    public required Analytics analytics;
    public required Services.IapStore.Config iapCurrencyBuyer;
    public required QuarnMobile.TrackWell.Config trackWell;
    public required string updateUrl;
    public required InitializationTimeouts initializationTimeouts;
    public required Services.Supportico.Config supportico;
    public required AdMerra adMerra;
    public string? deeplinkScheme;
    public required ExceptionMessagesFilter exceptionMessagesFilter;
    public required StoreReview storeReview;

    /// <summary>Puts in where the local server is. Web addresses that are only a path are its own.</summary>
    public void Locate(LocalServerAddress server)
    {
        var web = new Uri(server.webUrl);
        network.playerAuthorizationServerHost = server.host;
        network.internetCheckerHost = new Host($"{web.Scheme}://{web.Host}", (ushort)web.Port);
        analytics.httpSenderDriver.url = GetWebAddress(analytics.httpSenderDriver.url);
        updateUrl = GetWebAddress(updateUrl);
    }

    public string GetWebAddress(string address) => address.StartsWith('/') ? $"{network.internetCheckerHost}{address}" : address;

    public sealed class Network
    {
        public int netVersion;
        public required Host playerAuthorizationServerHost;

        /// <summary>For a client that is newer than the main server.</summary>
        public Host? playerAuthorizationReviewServerHost;

        /// <summary>Its name begins with the scheme.</summary>
        public required Host internetCheckerHost;

        public TimeSpan internetCheckerTimeout;
        public TimeSpan connectingTimeout;
        public TimeSpan requestTimeout;
        public TimeSpan rpcResultTimeout;
        public TimeSpan disconnectTimeout;
        public TimeSpan disconnectDelay;
        public required ConnectionMonitoring connectionMonitoringDefault;
        public required ConnectionMonitoring connectionMonitoringMatch;
        public int compressorCapacity;
    }

    public sealed class ConnectionMonitoring
    {
        public TimeSpan lastAliveTimeout;
        public TimeSpan sentMessageResultTimeout;
        public TimeSpan updatePeriod;
    }

    public sealed class Analytics
    {
        public Services.Analytics.Analytics.Endpoint endpoint;
        public required Services.Analytics.HttpSenderDriverConfig httpSenderDriver;
    }

    public sealed class InitializationTimeouts
    {
        public TimeSpan playerContextAwaitingTimeout;
    }

    public sealed class AdMerra
    {
        public required string androidRewardedAdUnitId;
        public required string iosRewardedAdUnitId;
    }

    public sealed class ExceptionMessagesFilter
    {
        /// <summary>An exception with one of these in its message is passed over.</summary>
        public required string[] ignorePatterns;
    }

    public sealed class StoreReview
    {
        /// <summary>A review that ends sooner has shown the player nothing.</summary>
        public TimeSpan minRequiredTime;
    }
}
