using SkiaSharp;

namespace Art.Table;

public class MatchScenesTests
{
    [Theory]
    [InlineData("midgame", 640, 360)]
    [InlineData("break", 480, 360)]
    [InlineData("foul", 640, 360)]
    [InlineData("wide", 800, 360)]
    public void LooksAsItDid(string name, int width, int height)
    {
        using var scene = new MatchScene(MatchMoment.all[name], new(width, height));
        using var surface = SKSurface.Create(new SKImageInfo(width, height));

        scene.Draw(surface.Canvas);

        PictureAssert.Looks(name, surface);
    }
}
