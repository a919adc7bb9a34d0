/*
 * Draws buttons from a fixed table of faces and tells callers where a label goes and in which
 * colours. Draw and DrawRound find their ButtonFace through Index, and that face calls Face again
 * while painting, so a label must be placed with the same kind, state and roundness as the
 * drawing.
 */
using SkiaSharp;

namespace Art.Theme;

public static class Buttons
{
    /// <summary>
    /// Ordered by kind, then state, then flat before round. Index counts on this order, which
    /// follows the enum values.
    /// </summary>
    private static readonly ButtonFace[] _faces = Enum.GetValues<ButtonKind>()
        .SelectMany(kind => Enum.GetValues<ButtonState>(), (kind, state) => (kind, state))
        .SelectMany(each => new[] { new ButtonFace(each.kind, each.state, false), new(each.kind, each.state, true) })
        .ToArray();

    public static void Draw(SKCanvas canvas, SKRect rect, ButtonKind kind, ButtonState state = ButtonState.Normal) =>
        _faces[Index(kind, state)].Draw(canvas, rect);

    /// <summary>A disc; the rectangle should be square.</summary>
    public static void DrawRound(SKCanvas canvas, SKRect rect, ButtonKind kind, ButtonState state = ButtonState.Normal) =>
        _faces[Index(kind, state) + 1].Draw(canvas, rect);

    /// <summary>The part that a label belongs in the middle of; it sinks when the button is pressed.</summary>
    public static SKRect Face(SKRect rect, ButtonKind kind, ButtonState state, bool round = false)
    {
        if (kind == ButtonKind.Glass)
            return rect;
        // At height 60 the lip is 5: the face normally ends 5 above the bottom; pressed, it starts
        // 3 lower and ends 2 above the bottom, so it moves without changing height.
        var lip = round ? MathF.Round(rect.Height * 0.06f) : rect.Height < 64 ? 5 : 7;
        return state == ButtonState.Pressed
            ? new(rect.Left, rect.Top + MathF.Max(lip - 2, 1), rect.Right, rect.Bottom - 2)
            : new(rect.Left, rect.Top, rect.Right, rect.Bottom - lip);
    }

    /// <summary>
    /// Glass is asked before Off, so its ink stays cream even when it is off.
    /// </summary>
    public static SKColor Ink(ButtonKind kind, ButtonState state) => kind switch
    {
        ButtonKind.Glass => Palette.cream,
        _ when state == ButtonState.Off => Palette.offInk,
        ButtonKind.Pay => Palette.honeyInk,
        ButtonKind.Quiet => Palette.ink,
        ButtonKind.Other => Palette.cream,
        _ => SKColors.White,
    };

    /// <summary>The soft shadow of a label, 6 % of its size below it; transparent where it has none.</summary>
    public static SKColor InkShadow(ButtonKind kind, ButtonState state) => kind switch
    {
        _ when state == ButtonState.Off => SKColors.Transparent,
        ButtonKind.Start => Palette.coral.Darker(24).Fade(0.55f),
        ButtonKind.Receive => Palette.fern.Darker(24).Fade(0.55f),
        ButtonKind.Other => Palette.petrol.Darker(24).Fade(0.55f),
        ButtonKind.Danger => Palette.cherry.Darker(24).Fade(0.55f),
        _ => SKColors.Transparent,
    };

    /// <summary>
    /// Pay (2) when pressed (2) gives (2 * 4 + 2) * 2 = 20, with the round face at 21. The 4 must
    /// equal the number of states.
    /// </summary>
    private static int Index(ButtonKind kind, ButtonState state) => ((int)kind * 4 + (int)state) * 2;
}
