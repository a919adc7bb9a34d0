namespace Orvex;

public class SkeletonTests
{
    private readonly Engine _engine = new();
    private readonly List<string> _calls = [];
    private readonly Skeleton _skeleton;
    private float _value;

    public SkeletonTests()
    {
        _skeleton = new SceneObject("box").AddComponent<CanvasSkeleton>();
        _skeleton.Add("open", 1).Track(value => _value = value, 0, 1, ease: Ease.Linear).At(.5f, "Card").At(1, "Land");
        _skeleton.Add("idle", 1);
    }

    [Fact]
    public void AnIntervalPlaysOnceWithItsEvents()
    {
        var track = Play("open", false);
        (track.animationStart, track.animationEnd) = (.25f, .75f);
        for (var i = 0; i < 8; i++)
            _engine.Step(.1f);
        Assert.Equal(.75f, _value);
        Assert.Equal(["Card", "complete"], _calls);
    }

    [Fact]
    public void ALoopCompletesEachRoundUntilAnotherAnimationTakesTheTrack()
    {
        Play("open", true);
        for (var i = 0; i < 22; i++)
            _engine.Step(.1f);
        Assert.Equal(2, _calls.Count(call => call == "complete"));
        Assert.Equal(2, _calls.Count(call => call == "Card"));
        _calls.Clear();
        _skeleton.SetAnimation(0, "idle", false);
        Assert.Equal(["interrupted", "disposed"], _calls);
        Assert.Throws<ArgumentException>(() => _skeleton.SetAnimation(0, "fly", false));
    }

    private SkeletonTrack Play(string name, bool loop)
    {
        var track = _skeleton.SetAnimation(0, name, loop);
        track.onEvent += passed => _calls.Add(passed.method);
        track.onComplete += () => _calls.Add("complete");
        track.onInterrupted += () => _calls.Add("interrupted");
        track.onDisposed += () => _calls.Add("disposed");
        return track;
    }
}
