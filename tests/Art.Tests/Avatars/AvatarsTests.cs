using SkiaSharp;

namespace Art.Avatars;

public class AvatarsTests
{
    [Fact]
    public void EachAnimalLooksDifferent() =>
        Assert.Equal(Avatars.Names.Count, Avatars.Names.Select(Paint).Distinct().Count());

    [Fact]
    public void UnknownNameAlwaysGetsTheSameAnimal()
    {
        Assert.Equal(Paint("player 4711"), Paint("player 4711"));
        Assert.Contains(Paint("player 4711"), Avatars.Names.Select(Paint));
        Assert.True(Enumerable.Range(0, 40).Select(id => Paint($"player {id}")).Distinct().Count() > 5);
    }

    private static string Paint(string name)
    {
        using var screen = new SKBitmap(24, 24);
        using var canvas = new SKCanvas(screen);
        Avatars.Draw(canvas, name, SKRect.Create(24, 24));
        return Convert.ToHexString(screen.Bytes);
    }
}
