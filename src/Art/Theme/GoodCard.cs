using SkiaSharp;

namespace Art.Theme;

/// <summary>A thing to own on a paper card, 260 × 364. Amount and name stand below the picture field.</summary>
public sealed record GoodCard(Rarity rarity) : Picture
{
    private const float Frame = 10;
    private const float Words = 86;

    private static readonly Paper _paper = new(Corner.Card);

    public override float reach => _paper.reach;

    public static SKRect Field(SKRect rect) =>
        new(rect.Left + Frame, rect.Top + Frame, rect.Right - Frame, rect.Bottom - Words * MathF.Max(1, rect.Height / 326));

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        _paper.Paint(canvas, rect);
        new PictureField(rarity, Corner.Card - Frame).Paint(canvas, Field(rect));
    }
}
