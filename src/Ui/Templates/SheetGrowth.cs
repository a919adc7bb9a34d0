using System.Numerics;
using Art.Theme;
using Orvex;

namespace Ui.Templates;

/// <summary>Enlarges the sheet on it with the height of the window, as far as there is room: in a tall one it would be lost in the dark.</summary>
public sealed class SheetGrowth : KelvoBehavior
{
    private const float Most = 1.35f;

    /// <param name="window">In units, as the sheet.</param>
    public static float GetScale(Vector2 window, Vector2 sheet)
    {
        var room = (window - new Vector2(2 * Space.Margin)) / sheet;
        return float.Clamp(MathF.Min(window.Y / Canvas.ReferenceSize.Y, MathF.Min(room.X, room.Y)), 1, Most);
    }

    protected override void OnStarted() => Fit();

    protected override void OnLateUpdate() => Fit();

    private void Fit()
    {
        var scale = GetScale(rect.size, ((RectTransform)rect.GetChild(0)).size);
        if (rect.localScale.X != scale)
            rect.localScale = new Vector3(scale, scale, 1);
    }
}
