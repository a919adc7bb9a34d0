using System.Numerics;
using Art.Clubs;
using Art.Theme;
using SkiaSharp;

namespace Art.Start;

/// <summary>A ball of the film. It has no edges to clip its shadow.</summary>
public sealed record FilmBall(int number) : Picture
{
    public override float reach => 70;

    public override void Paint(SKCanvas canvas, SKRect rect) => new ClubBall(number, new Vector3(number % 5 * .3f - .6f, .25f, 1), number * 9 - 60, LoadingScene.cloth)
        .Draw(canvas, new(rect.MidX, rect.MidY), rect.Width / 2, 0);
}
