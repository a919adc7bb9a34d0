using System.Numerics;
using Common.Core.BilliardBall;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Helpers;
using Common.Core.Processes;
using Common.Core.Visualizers.Table;
using Orvex;

namespace Common.Core.Presentation;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>The real stage of a match in an engine without a window, with the shipped configuration.</summary>
internal sealed class TestStage
{
    public readonly Engine engine = new();
    public readonly CoreConfiguration configuration;
    public readonly MatchStage stage;
    public readonly TestSoundManager sounds = new();
    public readonly List<BilliardBall> balls = [];
    public readonly List<LogLine> faults = [];

    public TestStage(int width = 320, int height = 180)
    {
        engine.log.onLine += line =>
        {
            if (line.kind == LogKind.Exception)
                faults.Add(line);
        };
        engine.SetScreenSize(new Vector2(width, height));
        engine.resources.DefineOriginals(typeof(MatchStage).Assembly);
        MatchAssets.Define(engine.resources);
        configuration = new CoreConfigurationLoader().Load();
        new Node(new SceneObject("Match")).Add(Nodes.New(out stage));
        stage.table.Prepare(Pool8Table.Path, configuration.soundsConfig, sounds, stage.billiardCamera, false);
        engine.Step();
    }

    public BilliardBall AddBall(int number, float x, float y)
    {
        var view = stage.ballViewFactory.Create(new BallViewContext(configuration.balls.viewPrefab, $"{number}",
            new Vector2(x, y).ToOrvexPos(), Quaternion.Identity, BilliardHelpers.BallRadius, number));
        var ball = new BilliardBall
        {
            radius = BilliardHelpers.BallRadius, viewTransform = view.transform, viewId = $"{number}", physBallId = number,
            frozenBallOverlay = view,
        };
        balls.Add(ball);
        stage.table.shadows.AddBall(ball);
        return ball;
    }

    public void Step(float seconds = 0)
    {
        var frames = Math.Max(1, (int)MathF.Round(seconds * 60));
        for (var i = 0; i < frames; i++)
            engine.Step();
    }
}
