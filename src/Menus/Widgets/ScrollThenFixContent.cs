using System.Numerics;
using Orvex;
using Quarn;

namespace Client.Ui.Base;

/// <summary>Keeps a header in the part of its section that a scroll view shows, and never lets it leave the section.</summary>
public sealed class ScrollThenFixContent : KelvoBehavior
{
    public enum StickSide { LeftOrBottom, RightOrTop }

    public event Action<float>? onContentPositionChanged;

    public RectAxis axis { get; set; }
    public StickSide stickSide { get; set; }
    public RectTransform content { get; set; } = null!;
    public RectTransform contentArea { get; set; } = null!;

    /// <summary>The one above it, unless another is set.</summary>
    public ScrollView scrollRect { get => field ??= GetComponentInParent<ScrollView>()!; set; }

    /// <summary>Is taken off the viewport.</summary>
    public Padding? stickPadding { get; set; }

    public float visibleAreaSize { get; private set; }
    public float contentSize => content.size[along];
    public float contentAreaSize => contentArea.size[along];
    public float contentPosition => content.anchoredPosition[along];

    private int along => (int)axis;

    public void UpdateContent()
    {
        var visible = scrollRect.GetVisibleRectInViewport(contentArea, stickPadding);
        visibleAreaSize = visible.size[along];
        if (visible == default)
            return;
        content.anchorMin = Vector.WithElement(content.anchorMin, along, 0);
        content.anchorMax = Vector.WithElement(content.anchorMax, along, 0);
        var position = visible.min[along] - contentArea.rect.min[along] + (visibleAreaSize - contentSize) * (int)stickSide;
        SetContentPosition(Math.Clamp(position, 0, Math.Max(contentAreaSize - contentSize, 0)));
    }

    protected override void OnLateUpdate() => UpdateContent();

    private void SetContentPosition(float position)
    {
        var anchored = content.pivot[along] * contentSize + position;
        if (Math.Abs(anchored - contentPosition) < 1e-5f)
            return;
        content.anchoredPosition = Vector.WithElement(content.anchoredPosition, along, anchored);
        onContentPositionChanged?.Invoke(anchored);
    }
}
