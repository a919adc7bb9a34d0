using Common;
using LocalServer.Hosting;

/// <summary>The server of a game's data folder: this very program, run as <c>lamplight server</c>.</summary>
internal sealed class LocalServerProcess(string dataFolder, bool allowsCheats) : IDisposable
{
    private readonly ServerKeeper _keeper = new(dataFolder, [.. ThisProgram(), "server", "--for-game", "--data", dataFolder, .. allowsCheats ? ["--cheats"] : Array.Empty<string>()]);
    private LocalServerAddress? _address;

    /// <summary>Waits for it. One that can't start has said why.</summary>
    public bool IsRunning()
    {
        if (_keeper.Find() is not { } place)
            return false;
        _address = new LocalServerAddress(place.host, place.webUrl);
        return true;
    }

    /// <summary>Where it runs; or where it last did, so that the game tells of an unreachable server.</summary>
    public LocalServerAddress Find()
    {
        IsRunning();
        return _address ?? throw new InvalidOperationException("No server has ever run");
    }

    public void Dispose() => _keeper.Dispose();

    private static string[] ThisProgram() =>
        Path.GetFileNameWithoutExtension(Environment.ProcessPath) == "dotnet" ? [Environment.ProcessPath!, Environment.GetCommandLineArgs()[0]] : [Environment.ProcessPath!];
}
