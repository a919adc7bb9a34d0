/*
 * Checks that scenes load and unload in the step after the request, beside the others or in their
 * place. The constructor defines two scenes whose builders return one root with a Probe, and Load
 * asks for one, steps and checks that it was not done before.
 */
namespace Orvex;

public class ScenesTests
{
    private readonly Engine _engine = new();
    private readonly List<string> _calls = [];

    public ScenesTests()
    {
        foreach (var name in new[] { "lobby", "match" })
            _engine.scenes.Define(name, () =>
            {
                var root = SceneObject.Dormant(name);
                // Set inside the builder, right before the Probe is constructed and reads it.
                Probe.calls = _calls;
                root.AddComponent<Probe>();
                return [root];
            });
    }

    [Fact]
    public void ASceneLoadsInALaterFrameBesideOrInsteadOfTheOthers()
    {
        var kept = new SceneObject("kept");
        _engine.scenes.Keep(kept);
        Load("lobby", false);
        var match = Load("match", true);
        // Loading beside another scene leaves the active one as it was.
        Assert.Equal("lobby", _engine.scenes.active.name);
        Assert.Contains("match enabled", _calls);

        var unload = _engine.scenes.Unload(match);
        Assert.False(unload.isDone);
        _engine.Step();
        Assert.True(unload.isDone);
        Assert.Contains("match destroyed", _calls);
        // A scene that is gone cannot be unloaded twice.
        Assert.Throws<InvalidOperationException>(() => _engine.scenes.Unload(match));

        var first = _engine.scenes.Get("lobby")!.roots[0];
        _calls.Clear();
        Load("lobby", false);
        // Loading the same scene again tears the old objects down before the new ones are created;
        // what was given to Keep stays.
        Assert.Equal(["lobby disabled", "lobby destroyed", "lobby created", "lobby enabled"], _calls[^4..]);
        Assert.True(first.isDestroyed);
        Assert.False(kept.isDestroyed);
    }

    [Fact]
    public void AnUnknownSceneIsRefused() => Assert.Throws<ArgumentException>(() => _engine.scenes.Load("nowhere"));

    private Scene Load(string name, bool additive)
    {
        var load = _engine.scenes.Load(name, additive);
        Assert.False(load.isDone);
        _engine.Step();
        Assert.True(load.isDone);
        return load.scene!;
    }
}
