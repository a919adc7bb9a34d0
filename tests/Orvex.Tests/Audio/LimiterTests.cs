namespace Orvex;

public class LimiterTests
{
    private const int SampleRate = 48_000;

    [Fact]
    public void ABurstStaysBelowMinusOneDecibelAndWhatFollowsIsAsLoudAsItWas()
    {
        var mix = Enumerable.Range(0, SampleRate * 2).Select(i => MathF.Sin(i * .3f) * (i < 2000 ? 5 : .5f) / Limiter.Headroom).ToArray();
        new Limiter().Apply(mix, 1, SampleRate);
        Assert.InRange(mix.Max(MathF.Abs), .8f, MathF.Pow(10, -1 / 20f));
        Assert.Equal(.5f, mix[^1000..].Max(), .01f);
    }
}
