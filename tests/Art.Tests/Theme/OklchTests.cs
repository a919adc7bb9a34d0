using SkiaSharp;

namespace Art.Theme;

public class OklchTests
{
    [Theory]
    [InlineData(0xFFF25130)]
    [InlineData(0xFF0F9A70)]
    [InlineData(0xFF04141A)]
    [InlineData(0xFFFFFFFF)]
    [InlineData(0xFF0000FF)]
    public void ColourSurvivesTheWayThereAndBack(uint color) =>
        Assert.Equal(new SKColor(color), Oklch.From(new(color)).ToColor());

    [Fact]
    public void TooStrongColourKeepsHueAndLightness()
    {
        var wished = new Oklch(88, 0.2f, 80);

        var shown = Oklch.From(wished.ToColor());

        Assert.InRange(shown.lightness, 87.3, 88.7);
        Assert.InRange(shown.hue, 78.5, 81.5);
        Assert.InRange(shown.chroma, 0.08, 0.19);
    }

    [Fact]
    public void LightnessMovesByTheStepsAskedFor()
    {
        var before = Oklch.From(Palette.petrol);

        Assert.Equal(before.lightness + 10, Oklch.From(Palette.petrol.Lighter(10)).lightness, 0.4f);
        Assert.Equal(before.lightness - 10, Oklch.From(Palette.petrol.Darker(10)).lightness, 0.4f);
        Assert.Equal(SKColors.White, SKColors.White.Lighter(20));
    }
}
