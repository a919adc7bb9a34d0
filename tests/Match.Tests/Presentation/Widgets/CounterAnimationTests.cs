using Common.Core.Common.Ui.Utilities;
using Common.Ui.Widgets;
using Orvex;
using Ui.Templates;

namespace Match.Tests.Presentation.Widgets;

public class CounterAnimationTests
{
    private readonly Engine _engine = new();

    [Theory]
    [InlineData(10, 20, .5f, 15)]
    [InlineData(10, 20, 1.5f, 20)]
    [InlineData(20, 10, .25f, 17)]
    [InlineData(0, 123456789, 1, 123456789)]
    public void ACounterIsWhereItsProgressSays(long from, long to, float t, long expected)
    {
        var counter = new SceneObject("counter").AddComponent<SimpleCounterAnimationWidget>();
        counter.PrepareAnimation(from, to);
        Assert.Equal($"{from}", counter.GetComponent<Text>()!.text);
        counter.SetProgress(t);
        Assert.Equal($"{expected}", counter.GetComponent<Text>()!.text);
    }

    [Fact]
    public void AClipThatEndsAHairTooEarlyStillShowsTheEnd()
    {
        var counter = new SceneObject("counter").AddComponent<SimpleCounterAnimationWidget>();
        var setter = counter.sceneObject.AddComponent<CounterAnimationProgressSetter>();
        counter.PrepareAnimation(0, 1000000);
        _engine.Step();
        setter.t = .9999999f;
        _engine.Step();
        Assert.Equal("1000000", counter.GetComponent<Text>()!.text);
        counter.PrepareAnimation(5, 9);
        Assert.Equal(0, setter.t);
    }

    [Fact]
    public void ABarCountsWithItsText()
    {
        var node = Parts.ProgressBar(default, 36, out ProgressBarWidget bar).Add(Parts.BarText(out var text)).As(out ProgressBarCounterAnimationWidget counter);
        node.sceneObject.Wake();
        counter.Fill(3, 5, 10);
        Assert.Equal((.3f, "3/10"), (bar.Value, text.text));
        counter.SetProgress(1);
        Assert.Equal((.5f, "5/10"), (bar.Value, text.text));
    }
}
