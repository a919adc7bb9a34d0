using System.Threading;
using Art.Table;
using Client.Core;
using Client.Core.Examples;
using Common.Core.Visualizers.Table;
using Orvex;
using Table = Client.Core.Billiard;

/// <summary>
/// Lays out and paints a table while the player is still in the lobby. All code of a table is used for the first time then,
/// which would hold up the frame that opens the first one.
/// </summary>
internal static class TableRehearsal
{
    private const int Frames = 5;
    private const float FrameTime = 0.1f;

    private static readonly TimeSpan _start = TimeSpan.FromSeconds(3);

    /// <summary>Once the game itself has started, on a thread of its own as every engine.</summary>
    /// <param name="screen">For which the table is painted.</param>
    public static void Begin(Engine screen) => new Thread(() => Play(screen)) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    private static void Play(Engine screen)
    {
        Thread.Sleep(_start);
        var (size, density) = (screen.screenSize, screen.density);
        new TableSurface(TableShapes.eightBall, new TableLayout((int)size.X, (int)size.Y), TableLook.classic).Prepare(new(size.X / density, size.Y / density), density);

        var engine = new Engine();
        engine.resources.DefineOriginals(typeof(Table).Assembly);
        using var stage = new MenuStage(engine);
        Show(ExampleTables.CreateBullsEye());
        Show(ExampleMatch.Create(engine, seed: 1));

        void Show(IBilliardParameters parameters)
        {
            Table.billiardParameters = parameters;
            engine.scenes.Load(BilliardScene.Name, additive: true);
            for (var frame = 0; frame < Frames; frame++)
                engine.Step(FrameTime);
            stage.Clear();
        }
    }
}
