/*
 * Steps a private engine by hand to check widgets over frames, and checks a string builder pool
 * without it. The widget tests build scene objects, attach components, then call Step and read
 * sizes or counters, so setup has to come before the steps.
 */
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.Ui.AnimationController;

namespace Ui.Tests.Widgets;

public class WidgetsTests
{
    private readonly Engine _engine = new();

    /// <summary>
    /// The fill's width is the value held to 0..1 times the 200 wide area: .3 gives 60, 1.4 gives
    /// 200, -.2 gives 0.
    /// </summary>
    [Theory]
    [InlineData(.3f, 60)]
    [InlineData(1.4f, 200)]
    [InlineData(-.2f, 0)]
    public void ABarShowsItsLastValueOnceAFrame(float value, float expected)
    {
        var area = new SceneObject("area").rect;
        var fill = new SceneObject("fill", area.sceneObject).rect;
        area.sizeDelta = new(200, 10);
        fill.Stretch();
        var bar = area.sceneObject.AddComponent<ProgressBar>();
        bar.SetUp(fill);
        var changes = 0;
        bar.onValueChanged += () => changes++;
        _engine.Step();
        bar.Set(.9f);
        // Overwrites .9 before any step, so one change is expected, not two; the second step after
        // it must add none.
        bar.Set(value);
        _engine.Step();
        _engine.Step();
        Assert.Equal(expected, fill.size.X, .01f);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void AnIdleAnimationPausesAfterEachPlay()
    {
        var idle = new SceneObject("idle");
        var plays = 0;
        // The callback sits at time 0 of the clip, so it counts starts, not finished plays.
        idle.AddComponent<ClipPlayer>().Add("idle", 1).At(0, () => plays++);
        var widget = idle.AddComponent<RandomTimeAnimationWidget>();
        widget.animationController = idle.AddComponent<SimpleAnimationController>();
        widget.pauseTime = 2;
        // a play of 1 second and a pause of 2, again and again
        for (var i = 0; i < 8 * 60; i++)
            _engine.Step();
        Assert.Equal(2, plays);
    }

    [Fact]
    public void ABuilderComesBackEmpty()
    {
        var first = StringBuilderPool.Get();
        // First is still held here, so the pool must hand out another builder; leaving the block
        // gives second back with its text.
        using (StringBuilderPool.Get(out var second))
        {
            Assert.NotSame(first, second);
            second.Append("text");
        }
        Assert.Equal(0, StringBuilderPool.Get().Length);
        StringBuilderPool.Release(first);
        Assert.Throws<InvalidOperationException>(() => StringBuilderPool.Release(first));
    }
}
