using System.Numerics;
using Orvex;

namespace QuarnMobile.Ui.FullScreenRect;

/// <summary>Keeps its object over the whole screen, wherever in the tree it stands.</summary>
public sealed class FullScreenRect : KelvoBehavior
{
    private const float SmallestChange = 1;

    protected override void OnStarted() => Fit();

    protected override void OnUpdate() => Fit();

    private void Fit()
    {
        var screen = engine.screenSize;
        rect.anchorMin = rect.anchorMax = new Vector2(.5f);
        if (rect.parent is RectTransform outer)
        {
            var center = outer.ScreenToLocal(screen / 2) - outer.rect.center;
            // smaller ones would have the layout done anew every frame
            if (Vector2.DistanceSquared(rect.anchoredPosition, center) > SmallestChange)
                rect.anchoredPosition = center;
        }
        var size = rect.ScreenToLocal(screen) - rect.ScreenToLocal(Vector2.Zero);
        if (Vector2.DistanceSquared(rect.sizeDelta, size) > SmallestChange)
            rect.sizeDelta = size;
    }
}
