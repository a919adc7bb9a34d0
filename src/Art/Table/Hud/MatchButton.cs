using Art.Theme;
using SkiaSharp;

namespace Art.Table.Hud;

/// <summary>A square button with one thing on it, drawn from its top left in interface units.</summary>
public sealed class MatchButton
{
    private const float Side = 72;
    private const float CueSide = 84;

    public static readonly MatchButton menu = new(Side, (canvas, rect) => Icons.Icons.Draw(canvas, "gear", SKRect.Inflate(rect, -12, -12)));
    public static readonly MatchButton reactions = new(Side, (canvas, rect) => Icons.Icons.Draw(canvas, "speech", SKRect.Inflate(rect, -16, -16)));

    private static readonly Picture _body = new MatchBody();

    private readonly SKRect _rect;
    private readonly Action<SKCanvas, SKRect> _drawIcon;

    private MatchButton(float side, Action<SKCanvas, SKRect> drawIcon)
    {
        _rect = SKRect.Create(side, side);
        _drawIcon = drawIcon;
    }

    /// <summary>Leads to the player's cues and shows the one in use.</summary>
    public static MatchButton Cue(CueLook look)
    {
        var cue = new ShortCue(look);
        return new(CueSide, (canvas, rect) => cue.Draw(canvas, rect));
    }

    public void Draw(SKCanvas canvas)
    {
        _body.Draw(canvas, _rect);
        _drawIcon(canvas, _rect);
    }

    /// <summary>A cue so short and thick that its parts still show on a button.</summary>
    private sealed record ShortCue(CueLook look) : Picture
    {
        public override void Paint(SKCanvas canvas, SKRect rect)
        {
            canvas.Save();
            canvas.Translate(rect.Left + 68, rect.Top + 15.5f);
            canvas.RotateDegrees(134);
            using (var shadow = Shapes.Polygon(1, 0, -2, 74, -5, 74, 5, 0, 2))
            {
                canvas.Save();
                canvas.RotateDegrees(-134);
                canvas.Translate(2, 4);
                canvas.RotateDegrees(134);
                canvas.Shadow(shadow, 0, 5, SKColors.Black.Fade(0.45f));
                canvas.Restore();
            }

            canvas.Scale(1, -1);
            new CuePicture(look).Paint(canvas, SKRect.Create(0, -5, 74, 10));
            canvas.Restore();
        }
    }
}
