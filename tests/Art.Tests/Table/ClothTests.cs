using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Table;

public class ClothTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-680, 330)]
    public void EveryBallStandsOutFromTheCloth(float x, float y)
    {
        var shown = Vector3.SquareRoot(Cloth.classic.At(new Vector2(x, y))) * 255;
        var cloth = ToLab(new SKColor((byte)shown.X, (byte)shown.Y, (byte)shown.Z));
        Assert.All(Enumerable.Range(0, 9), number => Assert.InRange(Vector3.Distance(ToLab(Palette.Ball(number)), cloth), 0.12f, 2));
    }

    private static Vector3 ToLab(SKColor color)
    {
        var (lightness, chroma, hue) = Oklch.From(color);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(hue));
        return new Vector3(lightness / 100, chroma * cos, chroma * sin);
    }
}
