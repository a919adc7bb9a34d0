/*
 * Works out a texture size from the screen's aspect, width over height, so that the longer side
 * gets the given maximum and the other shrinks in proportion.
 */
using Orvex;

namespace QuarnMobile.Ui.Snapshots;

/// <summary>Sizes of textures that have the shape of the screen.</summary>
public static class RenderTextureRectSizeCalculator
{
    /// <param name="renderTextureMaxSize">Of the longer side.</param>
    public static RectSize Calculate(int renderTextureMaxSize)
    {
        var aspect = CalculateAspect();
        // On a 1920 by 1080 screen a maximum of 512 gives 512 by 288; upright, it gives 288 by
        // 512.
        return new RectSize(CalculateWidth(renderTextureMaxSize, aspect), CalculateHeight(renderTextureMaxSize, aspect));
    }

    public static int CalculateWidth(int max, float aspect) => (int)MathF.Round(MathF.Min(aspect, 1) * max);

    public static int CalculateHeight(int max, float aspect) => (int)MathF.Round(max / MathF.Max(aspect, 1));

    private static float CalculateAspect() => Engine.current.screenSize.X / Engine.current.screenSize.Y;

    public readonly record struct RectSize(int width, int height);
}
