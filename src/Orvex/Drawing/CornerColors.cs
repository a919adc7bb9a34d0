using SkiaSharp;

namespace Orvex;

/// <summary>A gradient between the colours of four corners.</summary>
public readonly record struct CornerColors(Color topLeft, Color topRight, Color bottomLeft, Color bottomRight)
{
    public static CornerColors Vertical(Color top, Color bottom) => new(top, top, bottom, bottom);

    /// <summary>Where y runs down.</summary>
    internal SKShader CreateShader(SKRect rect)
    {
        if (topLeft == topRight && bottomLeft == bottomRight)
            return Linear(rect, topLeft, bottomLeft, false);
        if (topLeft == bottomLeft && topRight == bottomRight)
            return Linear(rect, topLeft, topRight, true);
        // the upper edge's colours fade out downward over those of the lower edge
        using var top = Linear(rect, topLeft, topRight, true);
        using var fade = Linear(rect, Color.White, Color.Clear, false);
        using var upper = SKShader.CreateCompose(fade, top, SKBlendMode.SrcIn);
        using var lower = Linear(rect, bottomLeft, bottomRight, true);
        return SKShader.CreateCompose(lower, upper, SKBlendMode.SrcOver);
    }

    private static SKShader Linear(SKRect rect, Color from, Color to, bool isHorizontal)
        => SKShader.CreateLinearGradient(
            new SKPoint(rect.Left, rect.Top),
            isHorizontal ? new SKPoint(rect.Right, rect.Top) : new SKPoint(rect.Left, rect.Bottom),
            [(SKColor)from, (SKColor)to], SKShaderTileMode.Clamp);
}
