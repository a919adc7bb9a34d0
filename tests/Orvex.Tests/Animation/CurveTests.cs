/*
 * Tests the values that curves and gradients give between, before and after their keys.
 */
namespace Orvex;

public class CurveTests
{
    /// <summary>
    /// The keys are given out of order. Times -1 and 9 lie outside and take the nearest end's
    /// value, and 1.5 lies between two keys of 1, where a careless spline would rise above 1.
    /// </summary>
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(.5f, .5f)]
    [InlineData(1, 1)]
    [InlineData(1.5f, 1)]
    [InlineData(9, 1)]
    public void ACurveRunsThroughItsPointsWithoutOvershooting(float time, float value)
        => Assert.Equal(value, new Curve((1, 1), (0, 0), (2, 1)).Evaluate(time), .07f);

    /// <summary>
    /// The first key's value of 3 holds right up to the next key, so .9 still gives 3.
    /// </summary>
    [Fact]
    public void AnInfiniteSlopeIsAStep()
        => Assert.Equal(3, new Curve(new CurveKey(0, 3, 0, float.PositiveInfinity), new CurveKey(1, 5)).Evaluate(.9f));

    [Fact]
    public void AGradientBlendsColorsAndAlphasApart()
    {
        ColorKey[] colors = [new(.25f, Color.Black), new(.75f, Color.White)];
        AlphaKey[] alphas = [new(0, 1), new(1, 0)];
        var gradient = new Gradient(colors, alphas);
        // Halfway between the color keys gives grey, and alpha has fallen to .5. At .1 the color
        // is still the first key's black, while alpha is already at .9.
        Assert.Equal(new Color(.5f, .5f, .5f, .5f), gradient.Evaluate(.5f));
        Assert.Equal(new Color(0, 0, 0, .9f), gradient.Evaluate(.1f));
        // With the last argument true nothing is blended: .5 takes the next keys, white and alpha
        // 0.
        Assert.Equal(Color.White.WithAlpha(0), new Gradient(colors, alphas, true).Evaluate(.5f));
    }
}
