using Common;
using LocalServer.Hosting;

/// <summary>The server of a game's data folder: this very program, run as <c>lamplight server</c>.</summary>
internal sealed class LocalServerProcess(string dataFolder, bool allowsCheats) : IDisposable
{
    private readonly ServerKeeper _keeper = new(
        dataFolder, [.. ThisProgram(), "server", "--for-game", "--data", dataFolder, .. allowsCheats ? ["--cheats"] : Array.Empty<string>()]);
    private LocalServerAddress? _address;

    /// <summary>
    /// Waits for it. Where it runs; or where it last did, so that the game tells of an unreachable server. One that can't start has said why.
    /// </summary>
    public LocalServerAddress? Find() => _address = _keeper.Find() is { } place ? new(place.host, place.webUrl) : _address;

    public void Dispose() => _keeper.Dispose();

    private static string[] ThisProgram() =>
        Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet"
            ? [Environment.ProcessPath!, Environment.GetCommandLineArgs()[0]]
            : [Environment.ProcessPath!];
}
