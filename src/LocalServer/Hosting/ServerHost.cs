using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using System.Threading;
using QuarnMobile.FileSystemDriver;
using QuarnMobile.Monitoring.Log;

namespace LocalServer.Hosting;

/// <summary>The server as a process of its own, the only one of its data folder.</summary>
/// <param name="isForGame">A game has started it and holds its standard input open for as long as it lives.</param>
public sealed class ServerHost(string dataFolder, bool allowsCheats, bool isForGame) : ILogger
{
    public const int CannotStart = 1;
    public const int FolderIsTaken = 3;

    private static readonly TimeSpan _frame = TimeSpan.FromMilliseconds(5);

    /// <summary>Every game asks for the server more often than this, also one that isn't logged in.</summary>
    private static readonly TimeSpan _lingering = 3 * ServerKeeper.period;

    private readonly ConcurrentQueue<string> _commands = new();
    private volatile bool _hasInputEnded;
    private TimeSpan _lastAsked;

    /// <returns>The exit code.</returns>
    public int Run()
    {
        try
        {
            // before anything reads the input: on Windows a library's start can wait until that thread has read
            SQLitePCL.Batteries_V2.Init();
            new Thread(ReadCommands) { IsBackground = true }.Start();
            using var folderLock = AwaitFolder();
            if (folderLock != null)
                return Serve();
            if (!isForGame)
                Console.Error.WriteLine($"A server already runs on {dataFolder}");
            return FolderIsTaken;
        }
        catch (Exception exception) when (exception is StartException or IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The server can't start. {exception.Message}");
            return CannotStart;
        }
    }

    public void Log(Severity severity, LogData logData) => Console.Error.WriteLine($"Server {severity}: {LogFormatter.FormatLogData(logData, needTime: true)}");

    /// <summary>The old port if it is free, since a waiting game still knows that one.</summary>
    private static T Open<T>(ushort? oldPort, Func<ushort, T> open)
    {
        try
        {
            return open(oldPort ?? 0);
        }
        catch (Exception exception) when (oldPort != null && exception is not StartException)
        {
            return open(0);
        }
    }

    /// <summary>After an update an older game's server may still run. It ends soon after that game.</summary>
    private FileStream? AwaitFolder()
    {
        FileStream? folderLock;
        while ((folderLock = LockFolder()) == null && isForGame && !_hasInputEnded && ServerPlace.Read(dataFolder) is { isOutdated: true })
            Thread.Sleep(ServerKeeper.period);
        return folderLock;
    }

    private FileStream? LockFolder()
    {
        try
        {
            return PrivateFile.Open(Path.Combine(dataFolder, "server.lock"), FileMode.OpenOrCreate, FileShare.None);
        }
        catch (IOException exception) when (PrivateFile.IsHeld(exception))
        {
            return null;
        }
    }

    private int Serve()
    {
        Json.Prepare();
        var old = ServerPlace.Read(dataFolder);
        using var web = Open(old?.webPort, port => new WebListener(port));
        var options = new ServerOptions(dataFolder, TimeProvider.System, new Random(), this) { webUrl = ServerPlace.GetWebUrl(web.port), allowsCheats = allowsCheats };
        using var server = Open(old?.port, port => new Server(options with { port = port }));
        Announce(server, new ServerPlace(server.host.port, web.port, Guid.NewGuid().ToString(), options.netVersion));

        using var interruption = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var termination = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        while (!server.Get<Operator>().hasStopped && !IsAbandoned(server))
        {
            while (_commands.TryDequeue(out var line))
                server.Guard(() => Console.WriteLine(server.Get<Commands>().Execute(line)));
            web.Update(server.web);
            server.Update();
            Thread.Sleep(_frame);
        }
        return 0;
    }

    private void Announce(Server server, ServerPlace place)
    {
        server.web.Map("GET", ServerPlace.InstancePath, _ =>
        {
            _lastAsked = server.timer.timestamp;
            return WebResponse.Text(place.instance);
        });
        place.Write(dataFolder);
        if (!isForGame)
            Console.WriteLine($"Serving {dataFolder} at {place.host} and {place.webUrl}. 'help' lists the commands.");
    }

    private bool IsAbandoned(Server server) =>
        isForGame && _hasInputEnded && server.accounts.connected.Count == 0 && server.timer.timestamp - _lastAsked > _lingering;

    private void Stop(PosixSignalContext signal)
    {
        signal.Cancel = true;
        _commands.Enqueue("stop");
    }

    private void ReadCommands()
    {
        while (Console.ReadLine() is { } line)
            _commands.Enqueue(line);
        _hasInputEnded = true;
    }
}
