using SkiaSharp;

namespace Art.Icons;

public class IconsTests
{
    public static TheoryData<string> names => new(Icons.Names);

    [Theory]
    [MemberData(nameof(names))]
    public void EachIconFillsItsBoxAndStaysInIt(string name)
    {
        using var screen = new SKBitmap(96, 96);
        using var canvas = new SKCanvas(screen);

        Icons.Draw(canvas, name, SKRect.Create(16, 16, 64, 64));

        var solid = SKRectI.Empty;
        for (var x = 0; x < 96; x++)
            for (var y = 0; y < 96; y++)
                if (screen.GetPixel(x, y).Alpha > 130)
                    solid = solid.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(solid, SKRectI.Create(x, y, 1, 1));
        Assert.InRange(Math.Max(solid.Width, solid.Height), 32, 72);
        Assert.True(SKRectI.Create(12, 12, 72, 72).Contains(solid), $"{name} reaches {solid}");
    }

    [Fact]
    public void SignsTakeAnyInkAndThingsKeepTheirOwn()
    {
        Assert.Equal(SKColors.Red, Middle("minus", SKColors.Red));
        Assert.NotEqual(SKColors.Red, Middle("lock", SKColors.Red));
    }

    private static SKColor Middle(string name, SKColor ink)
    {
        using var screen = new SKBitmap(48, 48);
        using var canvas = new SKCanvas(screen);
        Icons.Draw(canvas, name, SKRect.Create(48, 48), ink);
        return screen.GetPixel(24, 24);
    }
}
