using System.Threading.Tasks;
using Art.Table;
using Client.Core;
using Client.PlatformOrvex;
using Orvex;

internal sealed class GameCommand(string dataFolder)
{
    private const int Failure = 1;

    /// <summary>For a benchmark in this process.</summary>
    public static event Action<Window>? onLaunched;

    public static (int width, int height) windowSize { get; set; } = (1600, 900);

    /// <summary>A phone to stand in for.</summary>
    public string? platform { get; init; }

    /// <summary>A further player, with preferences and so an account of their own, on the same server.</summary>
    public string? player { get; init; }

    public bool allowsCheats { get; init; }
    public bool checksDeterminism { get; init; }
    public string? testFolder { get; init; }

    public int Run()
    {
        // first, so that it starts while the window opens
        using var server = new LocalServerProcess(dataFolder, allowsCheats);
        var engine = new Engine(TimeProvider.System, Random.Shared.Next());
        engine.log.onLine += Print;
        TraceToLog.Install();
        using var window = OpenWindow(engine, player == null ? "Lamplight" : $"Lamplight: {player}");
        if (window == null)
            return Failure;
        window.SetIcon(new BallIcon(8).ToSprite());
        engine.device.platform = platform ?? engine.device.platform;

        var playerFolder = player == null ? dataFolder : Path.Combine(dataFolder, "players", player);
        Lifecycle.Launch(engine, new Platform(dataFolder, playerFolder) { findServer = () => Task.Run(server.Find) }, checksDeterminism ? DeterminismTest.SceneName : null);
        if (testFolder != null)
            TestPlayer.Begin(window, testFolder);
        onLaunched?.Invoke(window);
        TableRehearsal.Begin();
        window.Run();
        return engine.exitCode;
    }

    public static void Print(LogLine line) => Console.Error.WriteLine($"{line.kind}: {line.text}\n{line.stackTrace}".TrimEnd());

    private static Window? OpenWindow(Engine engine, string title)
    {
        try
        {
            return new Window(engine, title, windowSize.width, windowSize.height);
        }
        catch (InvalidOperationException problem)
        {
            Console.Error.WriteLine(problem.Message);
            return null;
        }
    }
}
