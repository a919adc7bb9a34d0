using System.Diagnostics;
using System.Net.Http;
using System.Threading;

namespace LocalServer.Hosting;

/// <summary>Sees to it, for as long as a game lives, that a server runs on its data folder: joins one, or starts one.</summary>
public sealed class ServerKeeper : IDisposable
{
    internal static readonly TimeSpan period = TimeSpan.FromSeconds(1);

    private static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);
    private static readonly TimeSpan _pause = TimeSpan.FromMilliseconds(25);

    /// <summary>How long a failed start counts. After that a full disk may have room again.</summary>
    private static readonly TimeSpan _failureValidity = TimeSpan.FromSeconds(5);

    private readonly string _dataFolder;
    private readonly string[] _command;
    private readonly Lock _lock = new();
    private readonly ManualResetEventSlim _isDisposed = new();
    private readonly HttpClient _http = new(new SocketsHttpHandler { UseProxy = false }) { Timeout = 2 * period };
    private Process? _process;

    /// <summary>Begins at once, in the background.</summary>
    /// <param name="command">The program and the arguments that run a <see cref="ServerHost"/> for a game.</param>
    public ServerKeeper(string dataFolder, string[] command)
    {
        (_dataFolder, _command) = (dataFolder, command);
        // asking first would take longer than it takes a second server to see that the folder is taken
        Start();
        new Thread(Keep) { IsBackground = true }.Start();
    }

    /// <summary>Waits until a server answers, or else says where one should. Null if none can start; it has then said why.</summary>
    public ServerPlace? Find()
    {
        // the wait for the lock counts, since the other thread may hold it for as long
        var time = Stopwatch.StartNew();
        lock (_lock)
        {
            for (; ; _isDisposed.Wait(_pause))
            {
                var place = ServerPlace.Read(_dataFolder);
                // an outdated one lives for as long as it is asked
                if (place is { isOutdated: false } && IsAlive(place))
                    return place;
                if (_isDisposed.IsSet || _process is { HasExited: true, ExitCode: ServerHost.CannotStart } && DateTime.Now - _process.ExitTime < _failureValidity)
                    return null;
                if (time.Elapsed > _patience)
                    return place;
                if (_process is not { HasExited: false })
                    Start();
            }
        }
    }

    /// <summary>A server that was started from here ends once nobody needs it.</summary>
    public void Dispose()
    {
        _isDisposed.Set();
        lock (_lock)
            _process?.StandardInput.Close();
    }

    private void Keep()
    {
        do
            Find();
        while (!_isDisposed.Wait(period));
    }

    private void Start()
    {
        _process?.Dispose();
        _process = Process.Start(new ProcessStartInfo(_command[0], _command[1..]) { RedirectStandardInput = true, RedirectStandardOutput = true });
    }

    private bool IsAlive(ServerPlace place)
    {
        try
        {
            return _http.GetStringAsync(place.webUrl + ServerPlace.InstancePath).GetAwaiter().GetResult() == place.instance;
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException)
        {
            return false;
        }
    }
}
