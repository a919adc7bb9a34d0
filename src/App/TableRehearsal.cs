using System.Threading;
using Client.Core;
using Client.Core.Examples;
using Orvex;
using Table = Client.Core.Billiard;

/// <summary>
/// Lays out a table while the player is still in the lobby. All code of a table is used for the first time then, which would
/// hold up the frame that opens the first one.
/// </summary>
internal static class TableRehearsal
{
    private const int Frames = 5;
    private const float FrameTime = 0.1f;

    private static readonly TimeSpan _start = TimeSpan.FromSeconds(3);

    /// <summary>Once the game itself has started, on a thread of its own as every engine.</summary>
    public static void Begin() => new Thread(Play) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    private static void Play()
    {
        Thread.Sleep(_start);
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
