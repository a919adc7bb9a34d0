/*
 * Checks the values a tween hands out over time and the shape of the easing curves. Play returns
 * an enumerator that the tests move by hand: MoveNext reports a value and the engine step between
 * two calls moves the clock.
 */
using Orvex;
using QuarnMobile.Ui.GuiElemetns;

namespace Ui.Tests.GuiElemetns;

public class TweenTests
{
    private readonly Engine _engine = new();
    private readonly Tween _tween = new(Easings.Linear);
    private readonly List<float> _values = [];

    [Theory]
    [InlineData(1, new[] { 0, .25f, .5f, .75f, 1 })]
    [InlineData(0, new[] { 1f })]
    public void EveryFrameGetsItsValueTheFirstAndTheLastExactly(float duration, float[] expected)
    {
        var play = _tween.Play(duration, _values.Add);
        while (play.MoveNext())
            _engine.Step(.25f);
        Assert.Equal(expected, _values);
    }

    [Fact]
    public void CanBeHurriedAndStopped()
    {
        var play = _tween.Play(1, _values.Add);
        play.MoveNext();
        // At triple speed a step of .1 second counts as .3, which is the second value.
        _tween.UpdateSpeed(3);
        _engine.Step(.1f);
        play.MoveNext();
        _tween.Stop();
        Assert.False(play.MoveNext());
        Assert.Equal(.3f, _values[1], .0001f);
        // The MoveNext after Stop returns false but still reports one last value, which makes
        // three.
        Assert.Equal(3, _values.Count);
        Assert.Throws<Exception>(() => _tween.UpdateSpeed(0));
        Assert.Throws<Exception>(() => _tween.UpdateSpeed(-1));
    }

    [Fact]
    public void CurvesRunFromZeroToOneAndMeetInTheMiddle()
    {
        // these start or end a thousandth off
        EasingType[] rough = [EasingType.InExpo, EasingType.OutExpo, EasingType.InOutExpo, EasingType.InElastic, EasingType.OutElastic, EasingType.InOutElastic];
        foreach (var type in Enum.GetValues<EasingType>())
        {
            var tolerance = rough.Contains(type) ? .001f : 1e-6f;
            Assert.Equal(0, EasingFunctions.Evaluate(type, 0), tolerance);
            Assert.Equal(1, EasingFunctions.Evaluate(type, 1), tolerance);
            // Only the curves that ease at both ends are symmetrical and pass through .5 halfway.
            if (type.ToString().StartsWith("InOut"))
                Assert.Equal(.5f, EasingFunctions.Evaluate(type, .5f), tolerance);
        }
        Assert.Throws<Exception>(() => EasingFunctions.Evaluate((EasingType)31, 0));
    }

    /// <summary>
    /// The numbers can be worked out by hand: InExpo at 0 is 2 to the power of -10, InOutQuart at
    /// .25 is 8 * .25^4 = .03125, and OutCirc at .5 is the root of .75.
    /// </summary>
    [Theory]
    [InlineData(EasingType.OutBounce, .5f, .765625f)]
    [InlineData(EasingType.InBack, .5f, -.0876975f)]
    [InlineData(EasingType.InExpo, 0, .0009765625f)]
    [InlineData(EasingType.InOutQuart, .25f, .03125f)]
    [InlineData(EasingType.OutCirc, .5f, .8660254f)]
    [InlineData(EasingType.OutElastic, .5f, 1.015625f)]
    [InlineData(EasingType.InOutSine, .25f, .14644662f)]
    public void CurvesHaveThePublishedValues(EasingType type, float t, float expected)
        => Assert.Equal(expected, EasingFunctions.Evaluate(type, t), .00001f);
}
