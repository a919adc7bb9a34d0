/*
 * Follows a scene through additive loading and unloading beside another one. Operations are
 * started on the loader and finish only after Step has moved the engine and then the processor
 * driver.
 */
using Orvex;
using QuarnMobile.Processes;

namespace Ui.Tests.ScenesLoader;

using ScenesLoader = Common.ScenesLoader.ScenesLoader;

public class ScenesLoaderTests
{
    [Fact]
    public void ASceneComesAndGoesBesideTheOthers()
    {
        var engine = new Engine();
        engine.scenes.Define("Lobby", () => [new SceneObject("lobby")]);
        engine.scenes.Define("Pool8", () => [new SceneObject("table")]);
        var driver = new ProcessorDriver();
        var loader = new ScenesLoader(new ParallelProcessor(driver, null));
        void Step()
        {
            // The engine goes first, so the driver sees the scene work of the same step.
            engine.Step();
            driver.Update();
        }

        loader.LoadScene("Lobby");
        Step();
        var load = loader.LoadSceneAdditive("Pool8");
        Assert.False(load.isFinished);
        Step();
        Assert.True(load.isFinished);
        Assert.NotNull(engine.scenes.Get("Lobby"));

        var unload = load.result.StartUnload();
        Assert.False(unload.isFinished);
        // A second request is refused even while the first is still running.
        Assert.Equal("Unload requested", Assert.Throws<Exception>(() => load.result.StartUnload()).Message);
        Step();
        Assert.True(unload.isFinished);
        Assert.Null(engine.scenes.Get("Pool8"));
    }
}
