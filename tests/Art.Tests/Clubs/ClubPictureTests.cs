using Art.Theme;
using SkiaSharp;

namespace Art.Clubs;

public class ClubPictureTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    [InlineData(7)]
    public void ShowsTheClubsBallOnItsCloth(int ball)
    {
        using var screen = new SKBitmap(228, 162);
        using var canvas = new SKCanvas(screen);
        new ClubPicture(ball, Palette.fern).Draw(canvas, SKRect.Create(228, 162));

        Assert.Equal(Hue(Palette.Ball(ball)), Hue(screen.GetPixel(114, 70)), 12f);
        Assert.Equal(Hue(Palette.fern), Hue(screen.GetPixel(30, 150)), 12f);
    }

    private static float Hue(SKColor color) => Oklch.From(color).hue;
}
