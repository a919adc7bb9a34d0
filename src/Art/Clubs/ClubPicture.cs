using System.Numerics;
using Art.Theme;
using SkiaSharp;

namespace Art.Clubs;

/// <summary>
/// The upper part of a club's card: its ball in front and sharp, others behind it out of focus, on the club's cloth.
/// </summary>
/// <param name="ball">The club's number.</param>
/// <param name="cloth">Where the lamp falls on it.</param>
/// <param name="dimmed">For the clubs beside the chosen one.</param>
/// <param name="corner">Of the two upper corners.</param>
public sealed record ClubPicture(int ball, SKColor cloth, bool dimmed = false, float corner = Corner.LargeCard) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        using var card = Shapes.Round(new(rect.Left, rect.Top, rect.Right, rect.Bottom + corner), corner);
        canvas.Save();
        canvas.ClipRect(rect);
        canvas.ClipPath(card, antialias: true);
        PaintCloth(canvas, rect, cloth);

        Place(canvas, rect, (ball + 4) % 7 + 1, 0.06f, 0.05f, 0.105f, 5, new(0.5f, 0.1f, 1), 20);
        Place(canvas, rect, 8, 0.90f, 0.14f, 0.105f, 5, new(0.35f, 0.2f, 1), -30);
        Place(canvas, rect, 0, 0.145f, 0.29f, 0.135f, 3, Vector3.UnitZ, 0);
        Place(canvas, rect, (ball - 1) % 7 + 9, 0.87f, 0.335f, 0.137f, 3, new(-0.38f, -0.3f, 1), -17);
        Place(canvas, rect, ball, 0.5f, 0.55f, 0.18f, 0, new(0.17f, -0.11f, 1), -5);
        canvas.Restore();

        canvas.Inside(card, 1.5f, 0, SKColors.White.Fade(0.2f));
        if (dimmed)
            canvas.Fill(card, Palette.night.Fade(0.3f));
    }

    /// <summary>From the far cushion to the viewer.</summary>
    internal static void PaintCloth(SKCanvas canvas, SKRect rect, SKColor cloth)
    {
        SKColor Dark(float light) => SKColors.Black.Mix(cloth, light);

        using var path = Shapes.Round(rect, 0);
        using var depth = SKShader.CreateLinearGradient(
            rect.Location, new(rect.Left, rect.Bottom),
            [Dark(0.64f), Dark(0.42f), Dark(0.57f), Dark(0.79f), cloth, cloth, Dark(0.82f)],
            [0, 0.12f, 0.15f, 0.36f, 0.62f, 0.96f, 1], SKShaderTileMode.Clamp);
        canvas.Fill(path, depth);
        using var fibres = SKShader.CreatePerlinNoiseFractalNoise(0.5f, 0.9f, 2, 3);
        using var paint = Brush.Paint(SKColors.White.Fade(0.07f));
        paint.Shader = fibres;
        paint.BlendMode = SKBlendMode.SoftLight;
        canvas.DrawRect(new(rect.Left, rect.Top + rect.Height * 0.15f, rect.Right, rect.Bottom), paint);
    }

    /// <param name="x">Middle and radius in parts of the card's width and height.</param>
    private void Place(
        SKCanvas canvas, SKRect rect, int number, float x, float y, float radius, float blur, Vector3 pole, float roll)
    {
        // each second club has the mirrored arrangement
        if (ball % 2 == 0)
            (x, pole.X, roll) = (1 - x, -pole.X, -roll);
        radius *= rect.Width;
        var middle = new SKPoint(rect.Left + rect.Width * x, rect.Top + rect.Height * y);
        new ClubBall(number, pole, roll, cloth).Draw(canvas, middle, radius, blur);
    }
}
