/*
 * Names the blocks of the loading profile and measures them with the platform timer's session
 * time, which the nested provider converts to float seconds for PlainBlocksProfiler.
 */
using QuarnMobile.Monitoring.Profiling;
using QuarnMobile.Platform;

namespace Client.Services.ClientLoadingProfiler;

public static class ClientLoadingProfilerBlocks
{
    public const string LoadPlatformConfig = "LoadPlatformConfig";
    public const string CreateNetworkSerializer = "CreateNetworkSerializer";
    public const string LoadAllMenuPrefabs = "LoadAllMenuPrefabs";
    public const string CreateNotificationsDriver = "CreateNotificationsDriver";
    public const string InitializeFacebook = "InitializeFacebook";
    public const string InitializeAdMerra = "InitializeAdMerra";
    public const string ShowCmpWindow = "ShowCmpWindow";
}

/// <summary>How many seconds the steps of a start took.</summary>
public sealed class ClientLoadingProfiler(ITimer platformTimer) : PlainBlocksProfiler(new CurrentTimeProvider(platformTimer))
{
    private sealed class CurrentTimeProvider(ITimer platformTimer) : ICurrentTimeProvider
    {
        /// <summary>
        /// TotalSeconds covers the whole span: a session time of 1 min 2.5 s gives 62.5, where
        /// Seconds would give 2.
        /// </summary>
        public float currentTime => (float)platformTimer.sessionTime.TotalSeconds;
    }
}
