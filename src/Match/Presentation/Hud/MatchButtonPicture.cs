/*
 * Lets the chosen MatchButton draw itself and asks for a redraw when the look changes; the rect's
 * size is not passed on to it.
 */
using System.Numerics;
using Art.Table.Hud;
using Orvex;
using SkiaSharp;

namespace Common.Core.Hud;

/// <summary>A button beside the table.</summary>
public sealed class MatchButtonPicture : Graphic
{
    private MatchButton _look = MatchButton.menu;

    public MatchButton look
    {
        get => _look;
        set
        {
            _look = value;
            SetDirty();
        }
    }

    protected override void Draw(SKCanvas canvas, Vector2 size) => _look.Draw(canvas);
}
