using System.Net;
using System.Text.Json;
using QuarnMobile.FileSystemDriver;
using QuarnMobile.Network.Application;

namespace LocalServer.Hosting;

/// <summary>Where a data folder's server listens, or last did.</summary>
/// <param name="instance">Tells it from whatever else may have the ports by now.</param>
/// <param name="netVersion">0 if it was started before places had one.</param>
public sealed record ServerPlace(ushort port, ushort webPort, string instance, int netVersion)
{
    internal const string InstancePath = "/instance";

    public Host host => new(IPAddress.Loopback.ToString(), port);
    public string webUrl => GetWebUrl(webPort);

    /// <summary>The server came with an older game, and doesn't let this one in.</summary>
    internal bool isOutdated => netVersion < ServerOptions.gameNetVersion;

    internal static string GetWebUrl(ushort webPort) => $"http://{IPAddress.Loopback}:{webPort}";

    public static ServerPlace? Read(string dataFolder)
    {
        try
        {
            return JsonSerializer.Deserialize<ServerPlace>(File.ReadAllText(GetPath(dataFolder)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }

    internal void Write(string dataFolder) => PrivateFile.Write(GetPath(dataFolder), JsonSerializer.Serialize(new { port, webPort, instance, netVersion }), mustLast: false);

    private static string GetPath(string dataFolder) => Path.Combine(dataFolder, "server.json");
}
