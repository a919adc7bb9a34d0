/*
 * Paints one look of a button, fixed by kind, state and outline; Buttons holds the instances.
 * Paint hands glass over to Glass, and otherwise lays a shaded body first and the brighter face on
 * top of it, where Buttons.Face says, so that paint and label move together.
 */
using SkiaSharp;

namespace Art.Theme;

internal sealed record ButtonFace(ButtonKind kind, ButtonState state, bool round) : Picture
{
    public override float reach => kind == ButtonKind.Glass ? 0 : 28;
    public override float ends => round ? 0 : 44;

    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        var corner = round ? rect.Height / 2 : Corner.Button(rect.Height);
        if (kind == ButtonKind.Glass)
        {
            new Glass(corner, state switch { ButtonState.Hover => 0.2f, ButtonState.Normal => 0.15f, _ => 0.1f })
                .Paint(canvas, rect);
            return;
        }

        var pressed = state == ButtonState.Pressed;
        var color = Color();
        var face = Buttons.Face(rect, kind, state, round);
        // Its top follows the face, so a pressed button shrinks from above while its lower edge
        // stays where it was.
        using var whole = Shapes.Round(new(rect.Left, face.Top, rect.Right, rect.Bottom), corner);
        using var top = Shapes.Round(face, round ? face.Height / 2 : corner);
        if (state != ButtonState.Off)
            canvas.Shadow(whole, pressed ? 3 : 8, pressed ? 6 : 18, color.ToShadow().Fade(0.36f));
        canvas.Fill(whole, color.Shaded(15));
        canvas.Fill(top, color.Lit(4), color, color.Darker(2));
        canvas.Inside(top, 2, 0.8f, color.Lit(17));
    }

    private SKColor Color()
    {
        // The Off arm stands first so that it wins over every kind; Other has no arm and falls
        // through to petrol.
        var color = kind switch
        {
            _ when state == ButtonState.Off => Palette.off,
            ButtonKind.Start => Palette.coral,
            ButtonKind.Receive => Palette.fern,
            ButtonKind.Pay => Palette.honey,
            ButtonKind.Quiet => Palette.dune,
            ButtonKind.Danger => Palette.cherry,
            _ => Palette.petrol,
        };
        return state switch
        {
            ButtonState.Hover => color.Lighter(3.5f),
            ButtonState.Pressed => color.Darker(3),
            _ => color,
        };
    }
}
