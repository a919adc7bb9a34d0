using Client.Services.LastExceptionRepository;
using QuarnMobile.Analytics.Events.Client;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Processes;

namespace Client;

/// <summary>The services of one run of the game. The root builds them and takes them down; this only hands them out.</summary>
public sealed class GlobalContext
{
    public required int buildNumber { get; init; }
    public required QuarnMobile.Platform.ITimer platformTimer { get; init; }

    public required ILogger logger { get; init; }
    public required ParallelProcessor parallelProcessor { get; init; }
    public required LastExceptionRepository lastExceptionRepository { get; init; }

    public required PublicIpProvider publicIpProvider { get; init; }

    public required ClientBaseParameters clientBaseParameters { get; init; }
}
