using System.Numerics;
using Art.Theme;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Common.Ui;

partial class ForceControlBoosterFrameWidget
{
    /// <summary>Around the control that it stands on. Without a booster's effect there is no frame at all.</summary>
    protected override Node Build() => Box(Box(
            Box().Fill().With<Ring>(ring =>
            {
                ring.isGlow = true;
                ring.color = Palette.honey.ToColor().WithAlpha(.6f);
            }),
            Box().Fill().With<Ring>().As(out _frameGradient))
        .Fill(-6).As(out _frameEffect)).Fill();

    private sealed class Ring : Graphic
    {
        private const float CornerRadius = 36;
        private const float Width = 3;
        private const float GlowWidth = 8;

        public Ring() => raycastTarget = false;

        public bool isGlow { get; set; }

        protected override void Draw(SKCanvas canvas, Vector2 size)
        {
            using var blur = isGlow ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, GlowWidth) : null;
            using var paint = new SKPaint
            {
                IsAntialias = true, IsStroke = true, StrokeWidth = isGlow ? GlowWidth : Width, ColorF = color, MaskFilter = blur,
            };
            // a gradient colours only what lies within the rect
            canvas.DrawRoundRect(SKRect.Create(Width, Width, size.X - 2 * Width, size.Y - 2 * Width), CornerRadius, CornerRadius, paint);
        }
    }
}
