using Orvex;
using SkiaSharp;

using var window = new Window("Lamplight");
using var cloth = new SKPaint { Color = new SKColor(0x17, 0x7A, 0x70) };
using var ball = new SKPaint { Color = new SKColor(0xF6, 0xB2, 0x1B), IsAntialias = true };
window.Run((canvas, size) =>
{
    canvas.Clear(new SKColor(0x0D, 0x19, 0x1D));
    canvas.DrawRoundRect(size.X * .1f, size.Y * .15f, size.X * .8f, size.Y * .7f, 40, 40, cloth);
    canvas.DrawCircle(size.X / 2, size.Y / 2, size.Y * .05f, ball);
});
