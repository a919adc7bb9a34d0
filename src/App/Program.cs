using System.Diagnostics;
using Art.Table;
using Client.Core.Offline;
using Orvex;
using Quarn;

if (args is ["gallery"])
{
    const string Folder = "artifacts/gallery";
    var still = new Engine();
    still.log.onLine += Print;
    Content.AddTo(still);
    using var stage = new MenuStage(still);
    Console.WriteLine($"{new Gallery(still, Folder, stage).Draw()} pictures in {Folder}");
    return 0;
}

var engine = new Engine(TimeProvider.System);
engine.log.onLine += Print;
Trace.Listeners.Add(new TraceToLog(engine.log));
Content.AddTo(engine);
using var window = OpenWindow(engine);
if (window == null)
    return 1;
window.SetIcon(new BallIcon(8).ToSprite());
ScrollRectUtilities.AdjustDragThreshold(200);
var game = new SceneObject("Game").AddComponent<OfflineGame>();
if (args is ["--table", var table, ..])
    game.table = table;

// a few shots for ./check
if (args is [.., "--test", var folder])
    new SceneObject("Test player").AddComponent<TestPlayer>().Begin(window, folder);

window.Run();
return engine.exitCode;

static Window? OpenWindow(Engine engine)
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

static void Print(LogLine line) => Console.Error.WriteLine($"{line.kind}: {line.text}\n{line.stackTrace}".TrimEnd());
