using Art.Table;
using Orvex;
using Quarn;

internal static class GameCommand
{
    public static int Run(string? table, string? testFolder)
    {
        var engine = new Engine(TimeProvider.System, Random.Shared.Next());
        engine.log.onLine += Print;
        TraceToLog.Install();
        Content.AddTo(engine);
        using var window = OpenWindow(engine);
        if (window == null)
            return 1;
        window.SetIcon(new BallIcon(8).ToSprite());
        ScrollRectUtilities.AdjustDragThreshold(200);
        new SceneObject("Game").AddComponent<OfflineGame>().table = table;
        if (testFolder != null)
            new SceneObject("Test player").AddComponent<TestPlayer>().Begin(window, testFolder);

        window.Run();
        return engine.exitCode;
    }

    public static void Print(LogLine line) => Console.Error.WriteLine($"{line.kind}: {line.text}\n{line.stackTrace}".TrimEnd());

    private static Window? OpenWindow(Engine engine)
    {
        try
        {
            return new Window(engine, "Lamplight");
        }
        catch (InvalidOperationException problem)
        {
            Console.Error.WriteLine(problem.Message);
            return null;
        }
    }
}
