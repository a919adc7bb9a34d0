/*
 * Runs the determinism scene on an engine stepped by hand, for at most 300 further steps.
 */
using Client.Core;
using Common.Core.Configuration.Assets;
using Orvex;

namespace Match.Tests.EightBall;

public class DeterminismTestTests
{
    [Fact]
    public void ThisDeviceComputesTheTableToTheLastBit()
    {
        var engine = new Engine();
        MatchAssets.Define(engine.resources);
        DeterminismTest.Define(engine.scenes);
        var load = engine.scenes.Load(DeterminismTest.SceneName);
        engine.Step();
        var test = load.scene!.Find<DeterminismTest>()!;
        for (var i = 0; i < 300 && !test.results.Contains("Hit2"); i++)
            engine.Step();

        // Split returns one piece more than there are matches, so three passes make four pieces.
        Assert.Equal(3, test.results.Split("Passed").Length - 1);
    }
}
