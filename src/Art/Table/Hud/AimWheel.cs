/*
 * Draws a ridged drum in a slot, with a diamond on either side marking its middle. The wheel
 * stores no angle: the caller passes the whole turn with each Draw, which finds the ridges on the
 * front half and hands them to DrawRidge. That method projects a ridge by the sine of its angle
 * and shades it by the cosine. One paint is shared and recoloured before each shape, and the wheel
 * must not be drawn after Dispose.
 */
using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>A drum seen from its side, 84 × 650, that turns the aim finely. Canvas in interface units.</summary>
public sealed class AimWheel : IDisposable
{
    /// <summary>Of the drum: how far a finger moves for one radian.</summary>
    public const float Radius = 307;

    /// <summary>
    /// Counts the front half only. A full turn has 112, a multiple of 7, so the pattern of honey
    /// ridges closes on itself.
    /// </summary>
    private const int Ridges = 56;
    private const float Step = MathF.PI / Ridges;

    private static readonly SKRect _body = SKRect.Create(84, 650);
    private static readonly SKRect _slot = SKRect.Create(18, 18, 48, 614);
    private static readonly SKColor _ridge = new(0xFF7FA3A8);
    private static readonly SKColor _honeyRidge = new(0xFFE0A234);

    private readonly Picture _bodyPicture = new MatchBody(30);
    private readonly Picture _slotPicture = new MatchWell(20);
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private readonly SKPaint _drum = new()
    {
        IsDither = true,
        Shader = SKShader.CreateLinearGradient(
            new(0, _slot.Top), new(0, _slot.Bottom),
            [new(0xFF061A20), new(0xFF14363F), new(0xFF20464F), new(0xFF14363F), new(0xFF061A20)], SKShaderTileMode.Clamp),
    };

    private readonly Diamond _mark = new(5);

    /// <param name="angle">How far the drum has turned, in radians; positive moves its front down.</param>
    public void Draw(SKCanvas canvas, float angle)
    {
        _bodyPicture.Draw(canvas, _body);
        _slotPicture.Draw(canvas, _slot);
        canvas.DrawRect(SKRect.Inflate(_slot, -4, -18), _drum);

        var turned = angle / Step;
        // The first ridge at or past −π/2. With turned = 0.5 this is −28, and the loop ends after
        // 27, which makes 56 ridges.
        var first = (int)MathF.Ceiling(-Ridges / 2 - turned);
        // The index belongs to the ridge and not to its place on the screen, so a honey ridge
        // keeps its colour while it moves.
        for (var i = first; (i + turned) * Step < MathF.PI / 2; i++)
            DrawRidge(canvas, (i + turned) * Step, i % 7 == 0);

        _mark.Draw(canvas, 9, _slot.MidY, Signal.honey);
        _mark.Draw(canvas, _body.Right - 9, _slot.MidY, Signal.honey);
    }

    private void DrawRidge(SKCanvas canvas, float angle, bool honey)
    {
        var (sin, cos) = MathF.SinCos(angle);
        var bright = MathF.Pow(MathF.Max(0, cos), 1.6f);
        // Ridges look flatter as they turn away, but keep a half height of at least 0.6.
        var half = new SKSize(honey ? 20 : 14, MathF.Max(0.6f, 3.9f * cos));
        // The slot extends 307 from its middle, so the centres of the outermost ridges stay 3
        // inside its ends.
        var y = _slot.MidY + (Radius - 3) * sin;
        var color = honey ? _honeyRidge : _ridge;
        _paint.Color = color.Fade(0.03f + 0.9f * bright);
        var rect = new SKRect(_slot.MidX - half.Width, y - half.Height, _slot.MidX + half.Width, y + half.Height);
        canvas.DrawRoundRect(rect, 1.5f, 1.5f, _paint);
        _paint.Color = SKColors.White.Fade(0.22f * bright);
        canvas.DrawRect(rect.Left + 1, rect.Top, rect.Width - 2, 1.2f * cos, _paint);
        _paint.Color = SKColors.Black.Fade(0.20f * bright);
        canvas.DrawRect(rect.Left, rect.MidY, rect.Width, half.Height, _paint);
    }

    public void Dispose()
    {
        _paint.Dispose();
        _drum.Dispose();
        _mark.Dispose();
    }
}
