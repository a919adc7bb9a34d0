using Common.Core.UI.InputHandlers;
using Orvex;

namespace Match.Tests.Presentation.Local;

public class InputFilterTests
{
    /// <summary>A finger's places, one each 60 ms, and where the filter sees it at the end.</summary>
    [Theory]
    [InlineData("a spike", new float[] { 10, 90, 10, 10, 10, 10 }, 10)]
    [InlineData("a new level, held", new float[] { 10, 50, 50, 50, 50 }, 50)]
    [InlineData("rising: the lowest since", new float[] { 10, 50, 40, 60 }, 40)]
    [InlineData("falling: the highest since", new float[] { 50, 10, 20, 5 }, 20)]
    [InlineData("too short to count", new float[] { 10, 50 }, 10)]
    public void FollowsWhatTheFingerHolds(string finger, float[] places, float expected)
    {
        var engine = new Engine();
        var filter = new InputFilter(100, engine.frame);
        foreach (var place in places)
        {
            filter.AddValue(place);
            engine.Step(0.06f);
        }
        Assert.True(filter.GetValue() == expected, $"{finger}: {filter.GetValue()}");
    }

    [Fact]
    public void BeginsAnewAfterItWasCleared()
    {
        var engine = new Engine();
        var filter = new InputFilter(0, engine.frame);
        filter.AddValue(10);
        filter.Clear();
        filter.AddValue(80);
        Assert.Equal(80, filter.GetValue());
    }
}
